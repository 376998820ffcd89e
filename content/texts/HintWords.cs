namespace Brondelix.Content;

/// The texts beside the buttons of a hint.
public sealed class HintWords : Glossary
{
    protected override string Lines => """
        Hints/Run | Run | Cours | Беги | 走る | 달리기 | 奔跑 | 奔跑
        Hints/Jump | Jump, and again in the air | Saute, puis encore en l'air | Прыгай, и ещё раз в воздухе | ジャンプ、空中でもう一度 | 점프, 공중에서 한 번 더 | 跳跃，空中可再跳 | 跳躍，空中可再跳
        Hints/DoubleJump | Jump again in the air | Saute encore en l'air | Прыгни ещё раз в воздухе | 空中でもう一度ジャンプ | 공중에서 한 번 더 점프 | 在空中再跳一次 | 在空中再跳一次
        Hints/WallJump | Kick off the walls | Rebondis sur les murs | Прыгай от стен | 壁をけってジャンプ | 벽을 차고 점프 | 蹬墙跳 | 蹬牆跳
        Hints/Glide | Hold the second jump to glide | Maintiens le second saut pour planer | Держи второй прыжок, чтобы парить | 2回目のジャンプ長押しで滑空 | 두 번째 점프를 길게 눌러 활공 | 第二次跳跃时按住可滑翔 | 第二次跳躍時按住可滑翔
        Hints/Drop | Drop through a bough | Descends de la branche | Спрыгни с ветки | 枝から飛び降りる | 가지에서 내려가기 | 从树枝上落下 | 從樹枝上落下
        Hints/Dash | Dash, in the air too | Fonce, même en l'air | Рывок, даже в воздухе | ダッシュ、空中でもOK | 대시, 공중에서도 가능 | 冲刺，空中也行 | 衝刺，空中也行
        Hints/Strike | Strike! It lights lanterns too | Frappe ! Ça allume les lanternes | Бей! Так зажигают и фонари | 攻撃！ランタンも灯せるよ | 공격! 등불도 켤 수 있어요 | 攻击！还能点亮灯笼 | 攻擊！還能點亮燈籠
        Hints/StrikeUp | Strike upward | Frappe vers le haut | Бей вверх | 上に攻撃 | 위로 공격 | 向上攻击 | 向上攻擊
        Hints/Crush | In the air: slam down | En l'air : écrase-les | В воздухе: удар вниз | 空中から急降下攻撃 | 공중에서 내려찍기 | 在空中向下猛击 | 在空中向下猛擊
        Hints/Shell | Jump over it, strike from behind | Saute par-dessus, frappe par-derrière | Перепрыгни и бей сзади | 飛びこえて後ろから攻撃 | 뛰어넘어 뒤에서 공격 | 跳过去，从背后攻击 | 跳過去，從背後攻擊
        Hints/Wheel | Let it roll into a wall, then strike | Laisse-le foncer dans un mur, puis frappe | Пусть врежется в стену, тогда бей | 壁にぶつけてから攻撃 | 벽에 부딪히게 한 뒤 공격 | 让它撞上墙，再攻击 | 讓牠撞上牆，再攻擊
        Hints/Helmet | Wait until it paws the ground, then strike | Attends qu'il gratte le sol, puis frappe | Дождись, пока заскребёт землю, и бей | 地面をかいたら攻撃 | 발로 땅을 긁을 때 공격 | 等它刨地时再攻击 | 等牠刨地時再攻擊
        Hints/Fur | Strike while his cap is over his eyes | Frappe quand son bonnet lui cache les yeux | Бей, пока колпак закрывает ему глаза | 帽子で目がかくれたら攻撃 | 모자가 눈을 가릴 때 공격 | 等睡帽遮住他的眼睛再攻击 | 等睡帽遮住他的眼睛再攻擊
        Hints/Hill | Jump over him, strike from behind | Saute par-dessus, frappe par-derrière | Перепрыгни его и бей сзади | 飛びこえて後ろから攻撃 | 뛰어넘어 뒤에서 공격 | 跳过他，从背后攻击 | 跳過他，從背後攻擊
        Hints/OnDuty | Pull the lever, then push him | Tire le levier, puis pousse le garde | Дёрни рычаг, потом толкай стражника | レバーを引いてから、見張りを押そう | 레버를 당긴 다음 파수꾼을 밀어요 | 先拉动拉杆，再把他推开 | 先拉動拉桿，再把他推開
        Hints/Bow | Strike while he bows | Frappe quand il salue | Бей, пока он кланяется | おじぎをしたら攻撃 | 인사할 때 공격 | 等他鞠躬时再攻击 | 等他鞠躬時再攻擊
        Hints/Lamps | Strike a lamp: its light finds him | Frappe une lampe : sa lumière le trouve | Ударь по лампе: её свет его найдёт | ランプをたたけば、光が本物を見つける | 램프를 치면 불빛이 진짜를 찾아내요 | 敲亮一盏灯，灯光会找出他 | 敲亮一盞燈，燈光會找出他
        Hints/SoftBack | His back is soft | Son dos est tendre | Спина у него мягкая | 背中はやわらかい | 등은 말랑말랑해요 | 他的背是软的 | 他的背是軟的
        Hints/StuckTail | Strike the tail while it's stuck | Frappe la queue quand elle est plantée au sol | Бей хвост, пока он торчит в земле | しっぽが地面に刺さっているうちに攻撃 | 꼬리가 땅에 박혔을 때 공격 | 趁尾巴卡在地里时攻击 | 趁尾巴卡在地裡時攻擊
        Hints/LureTail | Dodge near his face: his tail will hit it | Esquive près de son visage : la queue le frappe | Увернись у его лица: хвост ударит по нему | 顔の前でよけると、しっぽが顔に当たる | 얼굴 앞에서 피하면 꼬리가 얼굴을 때려요 | 在他脸旁躲开，让尾巴打中脸 | 在他臉旁躲開，讓尾巴打中臉
        Hints/StuckFoot | Strike the stuck foot | Frappe le pied coincé | Бей по застрявшей ноге | はまった足を攻撃 | 박힌 발을 공격 | 攻击卡住的那只脚 | 攻擊卡住的那隻腳
        Hints/DodgeFoot | Dodge the foot: it'll get stuck | Esquive le pied : il se coince | Увернись: нога застрянет | 足をよければ、はまって動けない | 발을 피하면 땅에 박혀요 | 躲开那只脚，它就会卡住 | 躲開那隻腳，牠就會卡住
        Hints/FromBehind | Get behind him and strike | Passe derrière lui et frappe | Забеги ему за спину и бей | 後ろにまわって攻撃 | 뒤로 돌아가서 공격 | 绕到他背后攻击 | 繞到他背後攻擊
        Hints/SoftBelly | Jump: his belly is soft | Saute : son ventre est tendre | Прыгай: живот у него мягкий | ジャンプ！おなかはやわらかい | 점프! 배가 말랑말랑해요 | 跳起来：他的肚子是软的 | 跳起來：他的肚子是軟的
        Hints/Giddy | Strike when he's spun himself dizzy | Frappe quand il a le tournis | Бей, когда у него кружится голова | 回って目をまわしたら攻撃 | 빙글빙글 돌고 어지러워할 때 공격 | 等他转晕了再攻击 | 等他轉暈了再攻擊
        Hints/Hat | Jump to shake them off | Saute pour les faire tomber | Прыгни, чтобы стряхнуть их | ジャンプで振り落とそう | 점프해서 떨쳐내요 | 跳起来甩掉它们 | 跳起來甩掉牠們
        Hints/HeldBlow | Hold, let go: a mighty blow | Maintiens, lâche : un grand coup | Держи и отпусти: мощный удар | ためて離すと大技 | 눌렀다 떼면 강력한 일격 | 按住再松开：强力一击 | 按住再放開：強力一擊
        Hints/Grab | Lift it, then throw it | Soulève, puis lance | Подними и брось | 持ち上げて投げる | 들어서 던지기 | 举起来，再扔出去 | 舉起來，再丟出去
        Hints/Fuse | Strike it, lift it, throw it | Frappe, soulève, puis lance | Ударь, подними и брось | たたいて、持ち上げて投げる | 치고, 들어서 던지기 | 先敲它，再举起来扔出去 | 先敲牠，再舉起來丟出去
        Hints/Knock | Only Pellwin may knock here | Seul Pellwin peut toquer ici | Стучать здесь может лишь Pellwin | ノックできるのはPellwinだけ | Pellwin만 두드릴 수 있어요 | 只有 Pellwin 能敲开 | 只有 Pellwin 能敲開
        Hints/ShakeFree | Quick, left and right: shake free! | Vite, en alternance : libère-toi | Быстро по очереди: вырвись | すばやく交互に押してふりほどこう | 번갈아 빠르게 눌러 빠져나와요 | 快速交替按，挣脱出来 | 快速交替按，掙脫出來
        Hints/ChangeHero | Change hero | Change de héros | Смени героя | ヒーロー交代 | 영웅 교체 | 切换英雄 | 切換英雄
        Hints/Ride | A beaten hound will carry you | Battu, un chien te porte | Побеждённый пёс повезёт тебя | 負かした犬は背中に乗せてくれる | 물리친 사냥개는 태워 줘요 | 打败的猎犬会驮你 | 打敗的獵犬會馱你
        Hints/RideThrough | Ride a hound through the brambles | Traverse les ronces à dos de chien | Через колючки проедешь верхом на псе | いばらは犬に乗って通りぬけよう | 가시덤불은 사냥개를 타고 지나가요 | 骑上猎犬穿过荆棘 | 騎上獵犬穿過荊棘
        Hints/GetOff | Hounds stop here: hop off | Les chiens s'arrêtent ici : descends | Псы дальше не идут: слезай | 犬はここまで。降りよう | 사냥개는 여기까지. 내려요 | 猎犬到此为止：下来吧 | 獵犬到此為止：下來吧
        Hints/Clap | Clap | Applaudis | Хлопай | 拍手しよう | 박수를 쳐요 | 鼓掌 | 鼓掌
        Hints/Howl | In the saddle: howl | Sur son dos : hurle | Верхом: вой | 背中で遠ぼえ | 등에 타서 울부짖기 | 骑着它：嚎叫 | 騎著牠：嚎叫
        Hints/Horns | Jump over it: let its horns hit the wall | Laisse-le cogner le mur : saute | Пусть рога бьют в стену: прыгай | 角は壁にぶつけよう。ジャンプ！ | 뿔이 벽을 들이받게 점프해요 | 让牛角撞墙：跳开 | 讓牛角撞牆：跳開
        Hints/Race | Light the lantern, then ride through | Allume la lanterne, puis passe au galop | Зажги фонарь и скачи в ворота | ランタンを灯して、犬で駆けぬけよう | 등불을 켜고 사냥개를 타고 달려요 | 点亮灯笼，再骑着冲过去 | 點亮燈籠，再騎著衝過去
        Hints/RaceStart | The lantern at the start opens this | La lanterne du départ ouvre ce passage | Зажги фонарь на старте: он откроет проход | スタートのランタンで開くよ | 출발점의 등불이 이걸 열어요 | 起点的灯笼能打开这里 | 起點的燈籠能打開這裡
        Hints/Saddle | He's tired: hop off and on again | Il fatigue : descends et remonte | Он устал: слезь и сядь снова | つかれてきた。一度降りて乗り直そう | 지쳤어요. 내렸다 다시 타요 | 它累了：下来，再骑上去 | 牠累了：下來，再騎上去
        Hints/Oil | Strike snowdrops for oil, then light the lantern | Frappe les perce-neige : leur huile l'allume | Сбей масло с подснежников и зажги фонарь | スノードロップをたたいて油を集め、灯そう | 스노드롭을 쳐서 기름을 모아 불을 켜요 | 敲打雪花莲收集油滴，再点亮灯笼 | 敲打雪花蓮收集油滴，再點亮燈籠
        Hints/Mint | Take the mint leaf | Prends la feuille de menthe | Возьми лист мяты | ミントの葉を取ろう | 박하 잎을 집어요 | 拿起薄荷叶 | 拿起薄荷葉
        Hints/Blow | Fan it until it's stone, then climb | Évente pour la durcir, puis grimpe | Маши, пока не окаменеет, и лезь | 石になるまであおいで登ろう | 돌이 될 때까지 부채질하고 올라가요 | 扇到它变成石头，再爬上去 | 扇到它變成石頭，再爬上去
        Hints/Dive | Step aside when it dives, then strike | Esquive son piqué, puis frappe | Увернись от пике и бей | 急降下をよけてから攻撃 | 내리꽂을 때 피하고 공격 | 等它俯冲时闪开，再攻击 | 等牠俯衝時閃開，再攻擊
        Hints/Clock | Each jump speeds up the dandelion | Chaque saut accélère l'aigrette | Каждый прыжок ускоряет полёт | ジャンプするたび綿毛が加速 | 점프할 때마다 홀씨가 빨라져요 | 每跳一下，蒲公英就飞得更快 | 每跳一下，蒲公英就飛得更快
        Hints/Steer | Steer your dandelion | Une aigrette te porte : dirige-la | Одуванчик несёт тебя: управляй им | 綿毛が運んでくれる。上下に動こう | 홀씨가 태워 줘요. 위아래로 움직여요 | 蒲公英带着你飞：上下控制方向 | 蒲公英帶著你飛：上下控制方向
        Hints/Bellows | Take the bellows: they blow the steam away | Prends le soufflet : il chasse la vapeur | Возьми мехи: они разгонят пар | ふいごを取ろう。湯気を吹き飛ばせる | 풀무를 집어요. 김을 날려 보내요 | 拿起风箱，吹散蒸汽 | 拿起風箱，吹散蒸汽
        Hints/LightShoots | Your light shoots where you point | Ta lumière tire où tu vises | Огонёк стреляет, куда укажешь | 灯りは向けた方へ撃つ | 불빛은 가리키는 쪽으로 쏴요 | 灯火朝你指的方向射击 | 燈火朝你指的方向射擊
        Hints/Sling | Hold, pull down, let go | Maintiens, tire vers le bas, lâche | Держи, тяни вниз, отпусти | 押したまま下に引いて離す | 누른 채 아래로 당겼다 놓기 | 按住，向下拉，再松开 | 按住，向下拉，再放開
        Hints/PodJump | Every jump lifts the pod | Chaque saut soulève la cosse | Любой прыжок поднимает стручок | 誰のジャンプでもサヤが跳ねる | 누가 뛰어도 꼬투리가 떠요 | 谁跳都能让豆荚跃起 | 誰跳都能讓豆莢躍起
        Hints/Boat | Your light rides, you hang below | Ta lumière monte à bord, tu pends dessous | Огонёк плывёт, ты висишь под ним | 灯りを舟に乗せ、下にぶら下がろう | 불빛을 배에 태우고 아래에 매달려요 | 让灯火乘船，你挂在下面 | 讓燈火乘船，你掛在下面
        Hints/NextBoat | Wait, then step over | Attends, puis passe à l'autre | Дождись и перешагни | 待って、次の舟へ | 기다렸다가 건너가요 | 等一等，再跨过去 | 等一等，再跨過去
        Hints/HookRings | Shoot the hook | Tire sur le crochet | Выстрели в крючок | フックを撃とう | 고리를 쏴요 | 射击挂钩 | 射擊掛鉤
        Hints/DarkLanterns | Shoot the lanterns | Tire sur les lanternes | Стреляй по фонарям | ランタンを撃とう | 등불을 쏴요 | 射击灯笼 | 射擊燈籠
        Hints/Bed | Reach under the bed | Cherche sous le lit | Пошарь под кроватью | ベッドの下をさぐろう | 침대 밑을 더듬어요 | 摸摸床底下 | 摸摸床底下
        Hints/Slugs | Knock the slugs off him | Frappe les limaces qui le couvrent | Сбей с него слизней | 鉢男からナメクジをたたき落とそう | 화분 사나이에게 붙은 민달팽이를 쳐서 떼요 | 把他身上的鼻涕虫打掉 | 把他身上的鼻涕蟲打掉
        Hints/Carries | Hop on: he'll carry you | Monte : il te porte | Залезай: он тебя понесёт | 乗ろう、運んでくれるよ | 올라타요, 태워 줄 거예요 | 骑上去，他会驮你 | 騎上去，他會馱你
        Hints/Fist | His fist opens kilns | Son poing ouvre les fours | Его кулак открывает печи | 鉢男のげんこつなら窯が開く | 화분 사나이의 주먹이면 가마가 열려요 | 他的拳头能打开窑门 | 他的拳頭能打開窯門
        Hints/Fetch | Fetch the Potman: his fist opens this | Va chercher l'Homme aux pots : son poing ouvre ça | Приведи Горшечника: его кулак это откроет | 鉢男を連れてこよう。げんこつで開くよ | 화분 사나이를 데려와요. 주먹으로 열 수 있어요 | 把花盆人带过来：他的拳头能打开 | 把花盆人帶過來：他的拳頭能打開
        Hints/Steam | Into the chimney: up you go | Dans la cheminée, et hop, là-haut ! | Полезай в трубу: пар поднимет | 煙突に入れば上へ行けるよ | 굴뚝에 들어가면 위로 올라가요 | 走进烟囱，蒸汽会带你上去 | 走進煙囪，蒸汽會帶你上去
        Hints/Smash | Smash the clay once it's cold | Brise l'argile une fois froide | Разбей глину, когда остынет | 粘土が冷えたら、くだこう | 점토가 식으면 부숴요 | 黏土凉了就打碎它 | 黏土涼了就打碎它
        Hints/MoreBerries | Strike the bell for more berries | Frappe la cloche : d'autres baies | Ударь в колокол: там ещё ягоды | 鐘を打とう。向こうにもベリーがある | 종을 쳐요. 저쪽에 열매가 더 있어요 | 敲钟，那边还有浆果 | 敲鐘，那邊還有漿果
        Hints/Berries | Berries go into the funnel | Verse les baies dans l'entonnoir | Ягоды неси в воронку | ベリーはじょうごに入れよう | 열매는 깔때기에 넣어요 | 把浆果放进漏斗 | 把漿果放進漏斗
        Hints/Hush | Listening? Stand still. Snoring? Run! | Il écoute : ne bouge plus. Il ronfle : cours | Слушает: замри. Храпит: беги | 聞いているときは止まり、いびきで走れ | 들을 땐 멈추고, 코 골 땐 뛰어요 | 他在听：别动。他打鼾：快跑 | 他在聽：別動。他打鼾：快跑
        Hints/Hum | Hold to hum: it calms the grumpy | Maintiens : fredonner calme les grognons | Держи: напев усмирит сердитых | 押し続けてハミング。怒った子もしずまる | 꾹 눌러 흥얼거리면 성난 녀석도 얌전해져요 | 按住哼歌，发脾气的也会安静 | 按住哼歌，發脾氣的也會安靜
        Hints/Float | Hold, then step off: you float | Maintiens d'abord, puis avance : tu flottes | Сначала держи, потом шагай: полетишь | まず押し続けて、それから進むと浮かぶ | 먼저 꾹 누르고 걸어 나가면 둥실 떠요 | 先按住，再走出去：会飘起来 | 先按住，再走出去：會飄起來
        Hints/MushroomBell | Strike a bell: up is down | Frappe une cloche : le haut est en bas | Ударь в колокол: верх станет низом | 鐘を打つと上下が入れかわる | 종을 치면 위아래가 바뀌어요 | 敲钟，上下颠倒 | 敲鐘，上下顛倒
        Hints/BellTips | Strike the bell: they tip over | Frappe la cloche : ils basculent | Ударь в колокол: они опрокинутся | 鐘を打つと敵がひっくり返る | 종을 치면 적들이 뒤집어져요 | 敲钟，让他们四脚朝天 | 敲鐘，讓他們四腳朝天
        Hints/Web | Knock an apple up into the web | Envoie une pomme dans la toile | Подбей яблоко вверх, в паутину | リンゴをクモの巣に打ち上げよう | 사과를 거미줄로 쳐올려요 | 把苹果向上打进蛛网 | 把蘋果向上打進蛛網
        Hints/Crate | Throw three pots into the crate | Lance trois pots dans la caisse | Брось в ящик три горшка | 鉢を3つ木箱に投げ入れよう | 화분 세 개를 상자에 던져 넣어요 | 把三个花盆扔进箱子 | 把三個花盆丟進箱子
        Hints/Belts | Pull the lever to reverse the belts | Tire le levier : les tapis s'inversent | Дёрни рычаг: ленты пойдут обратно | レバーを引くとベルトが逆に動く | 레버를 당기면 벨트가 거꾸로 돌아요 | 拉动拉杆，传送带就会反转 | 拉動拉桿，傳送帶就會反轉
        Hints/Bubble | Jump into a bubble: it takes you up | Saute dans une bulle : elle te soulève | Прыгни в пузырь: он поднимет тебя | 泡に飛びこむと上まで運んでくれる | 비눗방울에 뛰어들면 위로 올라가요 | 跳进泡泡里，它会带你上去 | 跳進泡泡裡，它會帶你上去
        Hints/Knobs | Strike the knobs: drawers slide out | Frappe les poignées : les tiroirs sortent | Бей по ручкам: ящики выдвинутся | 取っ手をたたくと引き出しが出てくる | 손잡이를 치면 서랍이 나와요 | 敲击把手，抽屉就会滑出 | 敲擊把手，抽屜就會滑出
        Hints/Painted | Strike lamps: painted things turn real | Frappe les lampes : le décor devient vrai | Бей по лампам: нарисованное станет настоящим | ランプをたたくと絵が本物になる | 램프를 치면 그림이 진짜가 돼요 | 敲亮灯，画出来的就会变成真的 | 敲亮燈，畫出來的就會變成真的
        Hints/Crank | Strike the crank, then glide up | Frappe la manivelle, puis plane | Ударь по рукоятке и лети вверх | クランクをたたいて、風に乗ろう | 손잡이를 치고 바람을 타요 | 敲击摇柄，再乘风而上 | 敲擊搖柄，再乘風而上
        Hints/AllThree | For the key, light all three within 5 seconds | Pour la clé : les trois en 5 secondes | Ради ключа: все три за 5 секунд | カギがほしければ、5秒以内に3つ灯そう | 열쇠를 얻으려면 5초 안에 셋 다 켜요 | 想拿钥匙：5秒内点亮三盏 | 想拿鑰匙：5秒內點亮三盞
        Hints/InOneBreath | Three lanterns must burn together | Trois lanternes doivent brûler ensemble | Три фонаря должны гореть разом | 3つのランタンを同時に灯そう | 등불 셋이 함께 켜져야 해요 | 三盏灯笼要同时亮着 | 三盞燈籠要同時亮著
        Hints/Tips | Stand under the berries to tip the bough | Fais pencher la branche : va sous ses baies | Наклони сук: встань под ягодами | ベリーの下に立って、枝をかたむけよう | 열매 아래에 서서 가지를 기울여요 | 站到浆果下面，压低树枝 | 站到漿果下面，壓低樹枝
        Hints/LeadsBack | Follow the string back, then tip its bough | Suis la ficelle en arrière et fais pencher sa branche | Иди назад вдоль верёвки и наклони её сук | ひもをたどって戻り、その枝をかたむけよう | 줄을 따라 돌아가 그 가지를 기울여요 | 顺着绳子往回走，压低那根树枝 | 順著繩子往回走，壓低那根樹枝
        Hints/Tree | Zigzag up, and light three lanterns | Monte en zigzag, allume 3 lanternes | Вверх зигзагом, зажги три фонаря | ジグザグに登って3つ灯そう | 지그재그로 올라 등불 셋을 켜요 | 左右跳着往上，点亮三盏灯 | 左右跳著往上，點亮三盞燈
        Hints/LitDoor | Up to the lit door | Monte à la porte éclairée | Наверх, к освещённой двери | 灯りのついたドアまで登ろう | 불 켜진 문까지 올라가요 | 往上，去亮灯的门 | 往上，去亮燈的門
        Hints/AllFour | Keep all four singing | Fais-les chanter toutes les quatre | Пусть поют все четыре | 4つとも歌わせ続けよう | 넷이 함께 노래하게 해요 | 让四口钟一起唱下去 | 讓四口鐘一起唱下去
        Hints/Sleepyheads | Beat the sleepyheads first | Bats d'abord les dormeurs | Сначала прогони сонь | まず寝ぼすけたちを倒そう | 잠꾸러기들부터 물리쳐요 | 先打败瞌睡虫 | 先打敗瞌睡蟲
        Hints/Swings | Strike the lanterns: swings come down | Frappe les lanternes : des balançoires descendent | Бей по фонарям: спустятся качели | ランタンをたたくとブランコが降りてくる | 등불을 치면 그네가 내려와요 | 敲击灯笼，秋千就会降下 | 敲擊燈籠，鞦韆就會降下
        Hints/BothBells | Both bells must ring together | Fais sonner les deux clochettes à la fois | Оба колокольчика должны звенеть разом | 2つのベルを同時に鳴らそう | 두 종이 함께 울려야 해요 | 两个铃铛要同时响 | 兩個鈴鐺要同時響
        Hints/Pots | Strike a pot, aim, strike again | Frappe un pot, vise, refrappe | Ударь по горшку, прицелься, бей снова | 鉢をたたき、ねらって、もう一度 | 화분을 치고, 겨누고, 다시 쳐요 | 打花盆，瞄准，再打一次 | 打花盆，瞄準，再打一次
        Hints/CallPellwin | Change hero: Pellwin can open this | Change de héros : Pellwin l'ouvre | Смени героя: откроет Pellwin | 交代しよう。開けるのはPellwin | 영웅 교체: Pellwin이 열 수 있어요 | 切换英雄：Pellwin 能打开 | 切換英雄：Pellwin 能打開
        Hints/Death | Stay by the light to bring a friend back | Repose-toi près de sa lumière : ton ami revient | Отдохни у огонька, и друг вернётся | 光のそばで休むと仲間が戻る | 빛 곁에서 쉬면 친구가 돌아와요 | 在光旁歇一歇，伙伴就会回来 | 在光旁歇一歇，夥伴就會回來
        Hints/Power | Full power! | Pouvoir au maximum ! | Полная сила! | パワー満タン！ | 파워 최대! | 能量已满！ | 能量已滿！
        Hints/Coins | Pips buy new clothes | Les pépins paient des tenues | За семечки дают новые наряды | タネで新しい服が買える | 씨앗으로 새 의상을 사요 | 果籽可以换新服装 | 果籽可以換新服裝
        Hints/Keys | Keys unlock new skills | Les clés ouvrent des talents | Ключи открывают умения | カギで新しいわざを覚えられる | 열쇠로 새 기술을 배워요 | 钥匙能解锁新技能 | 鑰匙能解鎖新技能

        Banners/Key | Key found! | Une clé trouvée ! | Найден ключ! | カギを見つけた！ | 열쇠를 찾았어요! | 找到钥匙了！ | 找到鑰匙了！
        Banners/Playbill | Playbill found! | Une affiche trouvée ! | Найдена афиша! | ポスターを見つけた！ | 포스터를 찾았어요! | 找到海报了！ | 找到海報了！
        Banners/Go | Go! | Go ! | Вперёд! | 進め！ | 가자! | 前进！ | 前進！
        """;
}
