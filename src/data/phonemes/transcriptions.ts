/** How a British speaker says the words of the pronunciation training; one sound for each spelling. */
const TEXT = `
about əˈbaʊt | accept əkˈsept | affect əˈfekt | air eə | aisle aɪl | alive əˈlaɪv | alloy ˈælɔɪ | allusion əˈluːʒən
ally ˈælaɪ | apple ˈæpl | arrive əˈraɪv | back bæk | bad bæd | badge bædʒ | bag bæɡ | ball bɔːl | ban bæn | bang bæŋ
bark bɑːk | barn bɑːn | bat bæt | batch bætʃ | bath bɑːθ | bathe beɪð | bay beɪ | bays beɪz | beach biːtʃ | bean biːn
bear beə | beat biːt | bed bed | bee biː | beg beɡ | beige beɪʒ | belief bɪˈliːf | believe bɪˈliːv | bet bet | big bɪɡ
bill bɪl | bin bɪn | bird bɜːd | bit bɪt | black blæk | blue bluː | boat bəʊt | book bʊk | boot buːt | bought bɔːt
bout baʊt | box bɒks | boy bɔɪ | breathe briːð | breeze briːz | bride braɪd | bridge brɪdʒ | brown braʊn | buck bʌk
bud bʌd | bug bʌɡ | bull bʊl | bump bʌmp | bun bʌn | burn bɜːn | bus bʌs | bush bʊʃ | buy baɪ | buzz bʌz | cab kæb
cake keɪk | calf kɑːf | call kɔːl | calm kɑːm | cap kæp | car kɑː | careful ˈkeəfəl | carp kɑːp | cart kɑːt | cash kæʃ
cat kæt | catch kætʃ | caught kɔːt | centred ˈsentəd | chair tʃeə | char tʃɑː | charm tʃɑːm | chatted ˈtʃætɪd
chattered ˈtʃætəd | cheap tʃiːp | cheat tʃiːt | cheer tʃɪə | chest tʃest | child tʃaɪld | chip tʃɪp | choke tʃəʊk
choose tʃuːz | chop tʃɒp | chug tʃʌɡ | chum tʃʌm | chunk tʃʌŋk | city ˈsɪti | clan klæn | clang klæŋ | class klɑːs
clear klɪə | clock klɒk | clone kləʊn | cloud klaʊd | clown klaʊn | clue kluː | coach kəʊtʃ | coat kəʊt | cod kɒd
code kəʊd | coffee ˈkɒfi | coin kɔɪn | cold kəʊld | collect kəˈlekt | comb kəʊm | come kʌm | composer kəmˈpəʊzə
composure kəmˈpəʊʒə | cone kəʊn | cool kuːl | cord kɔːd | correct kəˈrekt | cot kɒt | couch kaʊtʃ | could kʊd
crane kreɪn | crow krəʊ | crowd kraʊd | crowed krəʊd | cub kʌb | cuff kʌf | cup kʌp | curb kɜːb | curl kɜːl | cut kʌt
dancers ˈdɑːnsəz | dances ˈdɑːnsɪz | dare deə | dark dɑːk | darn dɑːn | day deɪ | dear dɪə | deep diːp | den den
dent dent | desk desk | dime daɪm | dinner ˈdɪnə | dip dɪp | dish dɪʃ | ditch dɪtʃ | do duː | dock dɒk | dog dɒɡ
done dʌn | door dɔː | dote dəʊt | doubt daʊt | dough dəʊ | down daʊn | doze dəʊz | drain dreɪn | drone drəʊn
drown draʊn | dry draɪ | duck dʌk | dug dʌɡ | ear ɪə | early ˈɜːli | easy ˈiːzi | edge edʒ | effect ɪˈfekt | egg eɡ
eight eɪt | employ ɪmˈplɔɪ | English ˈɪŋɡlɪʃ | enjoy ɪnˈdʒɔɪ | etch etʃ | except ɪkˈsept | eyes aɪz | face feɪs
fail feɪl | fair feə | fall fɔːl | family ˈfæməli | fan fæn | fang fæŋ | farm fɑːm | fast fɑːst | fat fæt | fate feɪt
father ˈfɑːðə | fault fɔːlt | fear fɪə | feel fiːl | feet fiːt | fern fɜːn | ferry ˈferi | few fjuː | fight faɪt
file faɪl | fill fɪl | fin fɪn | fine faɪn | finger ˈfɪŋɡə | first fɜːst | fish fɪʃ | fit fɪt | five faɪv
flight flaɪt | fly flaɪ | foal fəʊl | fog fɒɡ | foil fɔɪl | fold fəʊld | food fuːd | fool fuːl | foot fʊt | force fɔːs
forks fɔːks | fought fɔːt | foul faʊl | found faʊnd | four fɔː | fourth fɔːθ | fox fɒks | free friː | fright fraɪt
frill frɪl | fry fraɪ | full fʊl | fun fʌn | funny ˈfʌni | gain ɡeɪn | game ɡeɪm | gap ɡæp | garden ˈɡɑːdn | gel dʒel
girl ɡɜːl | glass ɡlɑːs | glue ɡluː | go ɡəʊ | goat ɡəʊt | gold ɡəʊld | gone ɡɒn | gong ɡɒŋ | good ɡʊd | gout ɡaʊt
grain ɡreɪn | grant ɡrɑːnt | grass ɡrɑːs | green ɡriːn | grief ɡriːf | grieve ɡriːv | grin ɡrɪn | grow ɡrəʊ
grunt ɡrʌnt | gull ɡʌl | gum ɡʌm | had hæd | hair heə | half hɑːf | hall hɔːl | halve hɑːv | hand hænd | happy ˈhæpi
hare heə | harm hɑːm | harsh hɑːʃ | hat hæt | hate heɪt | hay heɪ | head hed | hear hɪə | heart hɑːt | heat hiːt
heel hiːl | height haɪt | heist haɪst | herb hɜːb | here hɪə | high haɪ | hill hɪl | hit hɪt | hive haɪv | hoe həʊ
hog hɒɡ | hoist hɔɪst | hold həʊld | hole həʊl | home həʊm | honey ˈhʌni | horse hɔːs | hot hɒt | hound haʊnd
house haʊs | how haʊ | howl haʊl | hub hʌb | hum hʌm | hurt hɜːt | hush hʌʃ | hut hʌt | ice aɪs | illusion ɪˈluːʒən
imply ɪmˈplaɪ | jam dʒæm | jar dʒɑː | jaw dʒɔː | jeep dʒiːp | jeer dʒɪə | jest dʒest | jet dʒet | job dʒɒb
joke dʒəʊk | jug dʒʌɡ | jump dʒʌmp | junk dʒʌŋk | key kiː | kin kɪn | kind kaɪnd | king kɪŋ | kitchen ˈkɪtʃɪn
knee niː | knees niːz | knock nɒk | knotty ˈnɒti | know nəʊ | known nəʊn | lace leɪs | lake leɪk | lamp læmp
lane leɪn | larch lɑːtʃ | large lɑːdʒ | lark lɑːk | late leɪt | laugh lɑːf | law lɔː | leaf liːf | leap liːp
learn lɜːn | leave liːv | led led | left left | leg leɡ | lest lest | letter ˈletə | lift lɪft | light laɪt
lighter ˈlaɪtə | like laɪk | line laɪn | lip lɪp | list lɪst | load ləʊd | lock lɒk | log lɒɡ | loin lɔɪn
loiter ˈlɔɪtə | long lɒŋ | look lʊk | loose luːs | lose luːz | loud laʊd | love lʌv | luck lʌk | lunch lʌntʃ
lunge lʌndʒ | mail meɪl | main meɪn | male meɪl | man mæn | map mæp | march mɑːtʃ | mare meə | mark mɑːk | mast mɑːst
match mætʃ | mate meɪt | me miː | measure ˈmeʒə | meat miːt | men men | mere mɪə | mesh meʃ | mess mes | met met
mice maɪs | might maɪt | mile maɪl | milk mɪlk | mine maɪn | miss mɪs | mixers ˈmɪksəz | mixes ˈmɪksɪz | money ˈmʌni
moon muːn | more mɔː | morning ˈmɔːnɪŋ | mother ˈmʌðə | mourn mɔːn | mouse maʊs | mouth maʊθ | mow məʊ | much mʌtʃ
muck mʌk | music ˈmjuːzɪk | must mʌst | my maɪ | nail neɪl | name neɪm | nap næp | naughty ˈnɔːti | near nɪə
neat niːt | net net | never ˈnevə | nice naɪs | niece niːs | night naɪt | nine naɪn | no nəʊ | nook nʊk | noon nuːn
nor nɔː | nose nəʊz | noun naʊn | now naʊ | number ˈnʌmbə | nurse nɜːs | oat əʊt | of ɒv | off ɒf | officers ˈɒfɪsəz
offices ˈɒfɪsɪz | oil ɔɪl | old əʊld | onion ˈʌnjən | orange ˈɒrɪndʒ | out aʊt | pack pæk | pain peɪn | pair peə
pan pæn | park pɑːk | pass pɑːs | pat pæt | path pɑːθ | pay peɪ | pea piː | peace piːs | peach piːtʃ | peak piːk
pear peə | peas piːz | peer pɪə | pen pen | pence pens | pencil ˈpensl | pens penz | perch pɜːtʃ | pet pet
phase feɪz | pick pɪk | pie paɪ | pier pɪə | pies paɪz | pig pɪɡ | pill pɪl | pin pɪn | pine paɪn | ping pɪŋ
pint paɪnt | place pleɪs | plate pleɪt | play pleɪ | played pleɪd | plays pleɪz | pleasure ˈpleʒə | ploy plɔɪ
ply plaɪ | poach pəʊtʃ | pocket ˈpɒkɪt | point pɔɪnt | poise pɔɪz | pool puːl | port pɔːt | pot pɒt | pouch paʊtʃ
pray preɪ | price praɪs | pride praɪd | prize praɪz | proof pruːf | prove pruːv | pull pʊl | pump pʌmp | purge pɜːdʒ
push pʊʃ | put pʊt | quick kwɪk | rabbit ˈræbɪt | race reɪs | racers ˈreɪsəz | races ˈreɪsɪz | rain reɪn | raise reɪz
ram ræm | ramp ræmp | ran ræn | rang ræŋ | rare reə | rarely ˈreəli | rate reɪt | raw rɔː | reach riːtʃ
really ˈrɪəli | rear rɪə | red red | relief rɪˈliːf | relieve rɪˈliːv | rice raɪs | rich rɪtʃ | ride raɪd | ridge rɪdʒ
right raɪt | rip rɪp | rise raɪz | road rəʊd | robe rəʊb | rock rɒk | rook rʊk | rope rəʊp | rouge ruːʒ | run rʌn
rung rʌŋ | ruse ruːz | safe seɪf | same seɪm | sand sænd | save seɪv | say seɪ | scented ˈsentɪd | school skuːl
scythe saɪð | search sɜːtʃ | seat siːt | see siː | seed siːd | seem siːm | seethe siːð | seize siːz | self self
sell sel | send send | sent sent | serve sɜːv | set set | seven ˈsevən | shame ʃeɪm | share ʃeə | shave ʃeɪv | she ʃiː
shear ʃɪə | sheep ʃiːp | sheet ʃiːt | shelf ʃelf | shell ʃel | shift ʃɪft | shine ʃaɪn | ship ʃɪp | shirt ʃɜːt
shock ʃɒk | shoe ʃuː | shoes ʃuːz | shook ʃʊk | shop ʃɒp | shore ʃɔː | short ʃɔːt | shot ʃɒt | shut ʃʌt | sick sɪk
sift sɪft | sigh saɪ | sign saɪn | sin sɪn | sing sɪŋ | sink sɪŋk | sip sɪp | sit sɪt | size saɪz | sleep sliːp
slip slɪp | snare sneə | sneer snɪə | sock sɒk | sofa ˈsəʊfə | soot sʊt | sore sɔː | sorry ˈsɒri | sort sɔːt | soy sɔɪ
spare speə | spear spɪə | spell spel | spill spɪl | sport spɔːt | spot spɒt | staff stɑːf | stalk stɔːk | stare steə
stark stɑːk | station ˈsteɪʃən | steal stiːl | steer stɪə | still stɪl | stock stɒk | stuck stʌk | stuff stʌf
stun stʌn | stung stʌŋ | such sʌtʃ | sue suː | sugar ˈʃʊɡə | suit suːt | sum sʌm | summer ˈsʌmə | sun sʌn | sung sʌŋ
surf sɜːf | surge sɜːdʒ | swan swɒn | swim swɪm | sworn swɔːn | tail teɪl | tall tɔːl | tape teɪp | task tɑːsk
tea tiː | teacher ˈtiːtʃə | teachers ˈtiːtʃəz | teaches ˈtiːtʃɪz | teasing ˈtiːzɪŋ | teething ˈtiːðɪŋ
television ˈtelɪvɪʒən | ten ten | tense tens | tent tent | tenth tenθ | thank θæŋk | that ðæt | them ðem | theme θiːm
then ðen | there ðeə | they ðeɪ | thick θɪk | thin θɪn | thing θɪŋ | think θɪŋk | thirst θɜːst | this ðɪs | those ðəʊz
though ðəʊ | thought θɔːt | three θriː | thrill θrɪl | thumb θʌm | tie taɪ | tile taɪl | time taɪm | tip tɪp
today təˈdeɪ | toe təʊ | toil tɔɪl | ton tʌn | tone təʊn | tongue tʌŋ | tool tuːl | tooth tuːθ | tore tɔː | town taʊn
toy tɔɪ | track træk | train treɪn | tray treɪ | truck trʌk | try traɪ | tuck tʌk | turn tɜːn | tusk tʌsk | two tuː
type taɪp | van væn | vary ˈveəri | vast vɑːst | vat væt | vault vɔːlt | veal viːl | veil veɪl | vent vent
verse vɜːs | very ˈveri | vest vest | vet vet | vicar ˈvɪkə | vice vaɪs | view vjuː | vile vaɪl | vine vaɪn
viper ˈvaɪpə | vision ˈvɪʒən | voice vɔɪs | vow vaʊ | wad wɒd | wait weɪt | walk wɔːk | warm wɔːm | warn wɔːn
wary ˈweəri | wash wɒʃ | watch wɒtʃ | water ˈwɔːtə | way weɪ | weary ˈwɪəri | week wiːk | well wel | went went
west west | wet wet | whale weɪl | wheel wiːl | while waɪl | white waɪt | why waɪ | wicker ˈwɪkə | will wɪl | win wɪn
window ˈwɪndəʊ | wine waɪn | wing wɪŋ | wiper ˈwaɪpə | wish wɪʃ | witch wɪtʃ | wok wɒk | wood wʊd | wordy ˈwɜːdi
worse wɜːs | worth wɜːθ | worthy ˈwɜːði | wow waʊ | wrist rɪst | write raɪt | wrong rɒŋ | yam jæm | year jɪə
yell jel | yellow ˈjeləʊ | yes jes | yet jet | yolk jəʊk | you juː | young jʌŋ | your jɔː | zero ˈzɪərəʊ | zip zɪp
zoo zuː
`;

/**
 * trim() drops the line breaks at both ends of TEXT, which would otherwise give empty entries.
 * Splitting at line breaks and at " | " leaves entries such as "back bæk", and the one space
 * inside makes the pair ['back', 'bæk']. So neither a word nor its sound may hold a space: the Map
 * takes the first two parts and drops the rest, and an entry with no space would get undefined as
 * its sound, which the cast hides from the type checker. A word listed twice keeps its last sound.
 * Keys are case-sensitive ("English"), and stress marks stay in the values.
 */
export const TRANSCRIPTIONS: ReadonlyMap<string, string> = new Map(
  TEXT.trim()
    .split(/\n| \| /)
    .map((entry) => entry.split(' ') as [word: string, sound: string]),
);
