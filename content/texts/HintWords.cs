namespace Brondelix.Content;

/// The texts beside the buttons of a hint.
public sealed class HintWords : Glossary
{
    protected override string Lines => """
        Hints/Run | Run | Cours | Беги | 走る | 달리기 | 奔跑 | 奔跑
        Hints/Jump | Jump, and again in the air | Saute, et ressaute en l'air | Прыгай, а в воздухе — ещё раз | ジャンプ、空中でもう一度 | 점프, 공중에서 한 번 더 | 跳跃，空中还能再跳 | 跳躍，空中還能再跳
        Hints/DoubleJump | Jump again in the air | Ressaute en l'air | Прыгни ещё раз в воздухе | 空中でもう一度ジャンプ | 공중에서 한 번 더 점프 | 在空中再跳一次 | 在空中再跳一次
        Hints/WallJump | Kick off the walls | Rebondis sur les murs | Отталкивайся от стен | かべをけってジャンプ | 벽을 차고 점프 | 蹬墙跳 | 蹬牆跳
        Hints/Glide | Hold the second jump to glide | Maintiens le second saut pour planer | Прыгни дважды и держи — полетишь | 2回目のジャンプは、おしたままでフワフワ | 두 번째 점프를 길게 눌러 활공 | 跳第二下时按住，就能滑翔 | 跳第二下時按住，就能滑翔
        Hints/Drop | Drop through a bough | Descends à travers la branche | Спрыгни с ветки | えだをすりぬけて下へ | 나뭇가지에서 내려가기 | 从树枝上跳下去 | 從樹枝上跳下去
        Hints/Dash | Dash, in the air too | Fonce, même en l'air | Рывок, даже в воздухе | ダッシュ、空中でもOK | 대시, 공중에서도 가능 | 冲刺，空中也行 | 衝刺，空中也行
        Hints/Strike | Strike! It lights lanterns too | Frappe ! Ça allume les lanternes | Бей! Так зажигают и фонари | たたこう！　ランタンもつくよ | 공격! 등불도 켤 수 있어요 | 攻击！还能点亮灯笼 | 攻擊！還能點亮燈籠
        Hints/StrikeUp | Strike upward | Frappe vers le haut | Бей вверх | 上をたたこう | 위로 공격 | 向上攻击 | 向上攻擊
        Hints/Crush | In the air: slam down | En l'air : écrase-les | В воздухе — удар вниз | 空中から、下へドスン！ | 공중에서 내려찍기 | 在空中向下猛击 | 在空中向下猛擊
        Hints/Shell | Jump over it, strike from behind | Saute par-dessus, frappe par-derrière | Перепрыгни и бей сзади | とびこえて、後ろからたたこう | 뛰어넘어 뒤에서 공격 | 跳过去，从背后攻击 | 跳過去，從背後攻擊
        Hints/Wheel | Let it roll into a wall, then strike | Laisse-le foncer dans un mur, puis frappe | Пусть врежется в стену, тогда бей | かべにぶつけてから、たたこう | 벽에 부딪히게 한 뒤 공격 | 让它撞上墙，再攻击 | 讓牠撞上牆，再攻擊
        Hints/Helmet | Wait until it paws the ground, then strike | Attends qu'il gratte le sol, puis frappe | Жди, пока не начнёт рыть землю, и бей | 地面をガリガリしはじめたら、たたこう | 발로 땅을 긁을 때 공격 | 等它刨地时再攻击 | 等牠刨地時再攻擊
        Hints/Fur | Strike while his cap is over his eyes | Frappe quand son bonnet lui cache les yeux | Бей, пока колпак закрывает ему глаза | ぼうしで目がかくれたら、たたこう | 모자가 눈을 가릴 때 공격 | 等睡帽遮住他的眼睛再攻击 | 等睡帽遮住他的眼睛再攻擊
        Hints/Hill | Jump over him, strike from behind | Saute par-dessus, frappe par-derrière | Перепрыгни его и бей сзади | とびこえて、後ろからたたこう | 뛰어넘어 뒤에서 공격 | 跳到他身后，再攻击 | 跳到他身後，再攻擊
        Hints/OnDuty | Pull the lever, then push him | Tire le levier, puis pousse le garde | Дёрни рычаг, потом толкай стражника | レバーを引いたら、見はりをドン！ | 레버를 당긴 다음 파수꾼을 밀어요 | 先拉动拉杆，再把他推开 | 先拉動拉桿，再把他推開
        Hints/Bow | Strike while he bows | Frappe quand il salue | Бей, пока он кланяется | おじぎのすきに、たたこう | 인사할 때 공격 | 等他鞠躬时再攻击 | 等他鞠躬時再攻擊
        Hints/Lamps | Strike a lamp: its light finds him | Frappe une lampe : sa lumière le démasque | Ударь по лампе — свет его найдёт | ランプをたたけば、光が本物を見つける | 램프를 치면 불빛이 진짜를 찾아내요 | 敲亮一盏灯，灯光会找出他 | 敲亮一盞燈，燈光會找出他
        Hints/SoftBack | His back is soft | Il a le dos mou | Спина у неё мягкая | せなかはやわらかい | 등 쪽이 말랑말랑해요 | 他的背是软的 | 他的背是軟的
        Hints/StuckTail | Strike the tail while it's stuck | Frappe la queue quand elle est plantée au sol | Бей по хвосту, пока он в земле | しっぽがささっているうちに、たたこう | 꼬리가 땅에 박혔을 때 공격 | 趁尾巴卡在地里时攻击 | 趁尾巴卡在地裡時攻擊
        Hints/LureTail | Dodge near his face: his tail will hit it | Esquive sous son nez : il se cogne tout seul | Увернись у морды — хвост ударит по ней | 顔の前でよけると、しっぽがムカデに当たる | 얼굴 앞에서 피하면 꼬리가 지네 얼굴을 때려요 | 在他脸旁闪开，尾巴会打中他自己 | 在他臉旁閃開，尾巴會打中他自己
        Hints/StuckFoot | Strike the stuck foot | Frappe le pied coincé | Бей по застрявшей ноге | はまった足をたたこう | 박힌 발을 공격 | 攻击卡住的那只脚 | 攻擊卡住的那隻腳
        Hints/DodgeFoot | Dodge the foot: it'll get stuck | Esquive le pied : il se coince | Увернись — нога застрянет | よけると、ムカデの足がはまってぬけなくなる | 발을 피하면 땅에 박혀요 | 躲开那只脚，它就会卡住 | 躲開那隻腳，它就會卡住
        Hints/FromBehind | Get behind him and strike | Passe derrière lui et frappe | Забеги ему за спину и бей | 後ろにまわって、たたこう | 뒤로 돌아가서 공격 | 绕到他背后攻击 | 繞到他背後攻擊
        Hints/SoftBelly | Jump: his belly is soft | Saute : il a le ventre mou | Прыгай: живот у него мягкий | ジャンプ！　おなかはやわらかい | 점프! 뱃살이 말랑말랑해요 | 跳起来，打他软软的肚子 | 跳起來，打他軟軟的肚子
        Hints/Giddy | Strike when he's spun himself dizzy | Frappe quand il a le tournis | Бей, когда у него кружится голова | 目をまわしたら、たたこう | 빙글빙글 돌다가 비틀거릴 때 공격 | 等他转晕了再攻击 | 等他轉暈了再攻擊
        Hints/Hat | Jump to shake them off | Saute pour les faire tomber | Прыгни, чтобы стряхнуть их | ジャンプで、ふり落とそう | 점프해서 떨쳐내요 | 跳起来甩掉它们 | 跳起來甩掉牠們
        Hints/HeldBlow | Hold, let go: a mighty blow | Maintiens, lâche : un grand coup | Держи и отпусти — мощный удар | 長くおして、はなすと大わざ | 꾹 눌렀다 떼면 강력한 일격 | 按住再松开，狠狠一击 | 按住再放開，狠狠一擊
        Hints/Grab | Lift it, then throw it | Soulève, puis lance | Подними и брось | 持ち上げて投げる | 들어서 던지기 | 举起来，再扔出去 | 舉起來，再丟出去
        Hints/Fuse | Strike it, lift it, throw it | Frappe, soulève, puis lance | Ударь, подними и брось | たたいて、持ち上げて投げる | 치고, 들어서 던지기 | 先敲它，再举起来扔出去 | 先敲牠，再舉起來丟出去
        Hints/Knock | Only Pellwin may knock here | Seul Pellwin peut toquer ici | Сюда достучится только Pellwin | ノックできるのはPellwinだけ | Pellwin만 두드릴 수 있어요 | 只有 Pellwin 能敲开 | 只有 Pellwin 能敲開
        Hints/ShakeFree | Quick, left and right: shake free! | Vite, gauche, droite : libère-toi ! | Быстро влево-вправо — и вырвешься! | 左右をすばやくおして、ふりほどこう | 번갈아 빠르게 눌러 빠져나와요 | 快！左右左右，挣脱出来！ | 快！左右左右，掙脫出來！
        Hints/ChangeHero | Change hero | Change de héros | Смени героя | ヒーロー交代 | 영웅 교체 | 切换英雄 | 切換英雄
        Hints/Ride | A beaten hound will carry you | Monte sur un chien vaincu | Побеждённый пёс повезёт тебя | たおした犬は、せなかに乗せてくれる | 물리친 사냥개가 태워 줘요 | 被打败的猎犬会驮你 | 被打敗的獵犬會載你
        Hints/RideThrough | Ride a hound through the brambles | Traverse les ronces à dos de chien | Через колючки проедешь верхом на псе | いばらは犬に乗って通りぬけよう | 가시덤불은 사냥개를 타고 지나가요 | 骑上猎犬穿过荆棘 | 騎上獵犬穿過荊棘
        Hints/GetOff | Hounds stop here: hop off | Les chiens s'arrêtent ici : descends | Псы дальше не идут — слезай | 犬はここまで。おりよう | 사냥개는 여기까지. 내려요 | 猎犬只到这里，下来吧 | 獵犬只到這裡，下來吧
        Hints/Clap | Clap | Applaudis | Хлопай | はくしゅ！ | 박수를 쳐요 | 鼓掌 | 鼓掌
        Hints/Howl | In the saddle: howl | Sur son dos : hurle | Вой, не слезая с пса | 犬に乗って、遠ぼえ | 사냥개를 탄 채 울부짖어요 | 骑着它嚎一声 | 騎著牠嚎一聲
        Hints/Horns | Jump over it: let its horns hit the wall | Saute : il va droit dans le mur | Перепрыгни — пусть бодает стену | とびこえて、つのをかべにぶつけさせよう | 뛰어넘어서 뿔로 벽을 들이받게 해요 | 从它头上跳过去，让牛角撞墙 | 從牠頭上跳過去，讓牛角撞牆
        Hints/Race | Light the lantern, then ride through | Allume la lanterne, puis passe au galop | Зажги фонарь и скачи в ворота | ランタンをつけて、犬でかけぬけよう | 등불을 켜고 사냥개를 타고 달려요 | 点亮灯笼，再骑着猎犬冲过去 | 點亮燈籠，再騎著獵犬衝過去
        Hints/RaceStart | The lantern at the start opens this | La lanterne du départ ouvre ce passage | Зажги фонарь на старте: он откроет проход | スタートのランタンで開くよ | 출발점의 등불을 켜면 여기가 열려요 | 起跑线上的灯笼能打开这里 | 起跑線上的燈籠能打開這裡
        Hints/Saddle | He's tired: hop off and on again | Il fatigue : descends et remonte | Он устал — слезь и сядь снова | つかれてきたみたい。一度おりて、乗り直そう | 탈것이 지쳤어요. 내렸다 다시 타요 | 坐骑累了，下来再骑上去 | 坐騎累了，下來再騎上去
        Hints/Oil | Strike glowing buds for oil, then light the lantern | Frappe les fleurs jaunes, puis allume la lanterne | Выбей масло из жёлтых бутонов и зажги фонарь | 光るつぼみをたたき、油でランタンをつけよう | 빛나는 꽃봉오리를 쳐서 기름을 모으고, 등불을 켜요 | 敲发光的花苞收集灯油，再点亮灯笼 | 敲發光的花苞收集燈油，再點亮燈籠
        Hints/Mint | Take the mint leaf | Prends la feuille de menthe | Возьми лист мяты | ミントの葉を取ろう | 박하 잎을 집어요 | 拿起薄荷叶 | 拿起薄荷葉
        Hints/Blow | Fan it until it's stone, then climb | Refroidis l'argile, puis grimpe dessus | Маши на глину, пока не застынет, и лезь | ねんどをあおいで石にして、登ろう | 점토를 부채질해 돌로 굳히고 올라가요 | 把它吹凉，变成石头就能爬 | 把它吹涼，變成石頭就能爬
        Hints/Dive | Step aside when it dives, then strike | Esquive son piqué, puis frappe | Летит вниз — отскочи, потом бей | つっこんできたら、よけてたたこう | 내리꽂을 때 피하고 공격 | 等它俯冲时闪开，再攻击 | 等牠俯衝時閃開，再攻擊
        Hints/Clock | Each jump speeds up the dandelion | Chaque saut accélère le pissenlit | Каждый прыжок ускоряет полёт | ジャンプするたび、わた毛が速くなる | 점프할 때마다 홀씨가 빨라져요 | 每跳一下，蒲公英就飞得更快 | 每跳一下，蒲公英就飛得更快
        Hints/CallClock | Call your dandelion | Appelle ton pissenlit | Позови свой одуванчик | わた毛をよぼう | 홀씨를 불러요 | 把蒲公英叫回来 | 把蒲公英叫回來
        Hints/Steer | Steer your dandelion | Dirige ton pissenlit | Рули одуванчиком | わた毛が運んでくれる。上下に動こう | 홀씨가 태워 줘요. 위아래로 움직여요 | 驾着蒲公英，飞上飞下 | 駕著蒲公英，飛上飛下
        Hints/Bellows | Take the bellows: they blow the steam away | Prends le soufflet : il chasse la vapeur | Возьми мехи: они разгонят пар | ふいごを取ろう。ゆげをふきとばせるよ | 풀무를 집어요. 뜨거운 김을 날려 보내요 | 拿起风箱，吹散蒸汽 | 拿起風箱，吹散蒸汽
        Hints/LightShoots | Your light shoots where you point | Ta lumière tire où tu vises | Огонёк стреляет, куда укажешь | ねらった方へ、光がとぶ | 가리키는 쪽으로 불빛을 쏴요 | 你的灯火指哪儿打哪儿 | 你的燈火指哪打哪
        Hints/Sling | Hold, pull down, let go | Maintiens, tire vers le bas, lâche | Держи, тяни вниз, отпусти | おしたまま下に引いて、パッとはなす | 누른 채 아래로 당겼다 놓기 | 按住，向下拉，再松开 | 按住，向下拉，再放開
        Hints/PodJump | Every jump lifts the pod | Chaque saut soulève la cosse | Любой прыжок поднимает вагончик | ジャンプするたび、サヤがはね上がる | 점프할 때마다 꼬투리가 떠올라요 | 每跳一下，豆荚就往上蹦 | 每跳一下，豆莢就往上蹦
        Hints/Boat | Your light rides, you hang below | Ta lumière embarque, tu te balances dessous | Огонёк плывёт, ты висишь под ним | あかりを小船に乗せて、ぶら下がろう | 불빛을 배에 태우고 아래에 매달려요 | 让灯火乘船，你挂在下面 | 讓燈火乘船，你掛在下面
        Hints/NextBoat | Wait, then step over | Attends, puis passe à l'autre | Подожди и перешагни | 待って、次の小船へ | 기다렸다가 건너가요 | 等一等，再跨过去 | 等一等，再跨過去
        Hints/HookRings | Shoot the hook | Vise le crochet | Выстрели в крючок | フックに光を当てよう | 고리를 쏴요 | 射击挂钩 | 射擊掛鉤
        Hints/DarkLanterns | Shoot the lanterns | Vise les lanternes | Стреляй по фонарям | ランタンに光を当てよう | 등불을 쏴요 | 射击灯笼 | 射擊燈籠
        Hints/Bed | Reach under the bed | Cherche sous le lit | Пошарь под кроватью | ベッドの下をさぐろう | 침대 밑에 손을 넣어 봐요 | 摸摸床底下 | 摸摸床底下
        Hints/Slugs | Knock the slugs off him | Frappe les limaces qui le couvrent | Сбей с него слизней | 植木ばち男のナメクジを、たたき落とそう | 화분 사나이에게 붙은 민달팽이를 쳐서 떼요 | 把他身上的鼻涕虫打掉 | 把他身上的鼻涕蟲打掉
        Hints/Carries | Hop on: he'll carry you | Monte : il te porte | Залезай: он тебя понесёт | 乗ろう、運んでくれるよ | 올라타요, 태워 줄 거예요 | 骑上去，他会驮你 | 騎上去，他會載你
        Hints/Fist | His fist opens kilns | Son poing ouvre les fours | Его кулак открывает печи | げんこつで、石がまのとびらを開けよう | 화분 사나이의 주먹이면 가마가 열려요 | 他的拳头能打开窑门 | 他的拳頭能打開窯門
        Hints/Fetch | Fetch the Potman: his fist opens this | Va chercher l'Homme aux pots :\nson poing ouvre ça | Приведи Горшечника: его кулак это откроет | 植木ばち男をつれてこよう。げんこつで開くよ | 화분 사나이를 데려와요. 주먹으로 열 수 있어요 | 把花盆人带来，他一拳就能打开 | 把花盆人帶來，他一拳就能打開
        Hints/Steam | Into the chimney: up you go | Dans la cheminée, et hop, là-haut ! | Полезай в трубу: пар поднимет | えんとつに入れば、上へ行けるよ | 굴뚝에 들어가면 위로 올라가요 | 走进烟囱，蒸汽会带你上去 | 走進煙囪，蒸汽會帶你上去
        Hints/Smash | Smash the clay once it's cold | Brise l'argile une fois froide | Разбей глину, когда остынет | ねんどがひえたら、たたきわろう | 점토가 식으면 부숴요 | 黏土凉了就打碎它 | 黏土涼了就打碎它
        Hints/MoreBerries | Strike the bell for more berries | Plus de baies ? Frappe la cloche | Ударь в колокол: над головой ещё ягоды | ベルをたたこう。向こうにもベリーがあるよ | 종을 쳐요. 저쪽에 열매가 더 있어요 | 敲钟，那边还有浆果 | 敲鐘，那邊還有漿果
        Hints/Berries | Berries go into the funnel | Verse les baies dans l'entonnoir | Ягоды неси в воронку | ベリーはじょうごに入れよう | 열매는 깔때기에 넣어요 | 把浆果放进漏斗 | 把漿果放進漏斗
        Hints/Hush | Listening? Stand still. Snoring? Run! | Il écoute : ne bouge plus. Il ronfle : cours | Слушает — замри. Храпит — беги! | いびきの間に走ろう。やんだら止まれ！ | 두더지가 귀 기울이면 멈추고, 코 골면 달려요 | 他在听就别动，他打呼噜就快跑 | 他在聽就別動，他打呼就快跑
        Hints/Hum | Hold to hum: it calms the grumpy | Maintiens pour fredonner : ça calme les grognons | Держи — песенка успокоит ворчунов | おしたままハミング。おこった子もごきげん | 꾹 눌러 흥얼거리면 화난 녀석도 얌전해져요 | 按住哼歌，谁发脾气都能哄好 | 按住哼歌，誰發脾氣都能哄好
        Hints/Float | Hold, then step off: you float | Maintiens d'abord, puis avance : tu flottes | Сначала держи, потом шагай — не упадёшь | おしたまま進むと、ふわっとうかぶ | 먼저 꾹 누르고 걸어 나가면 둥실 떠요 | 先按住再走出去，就会飘起来 | 先按住再走出去，就會飄起來
        Hints/MushroomBell | Strike a bell: up is down | Frappe une cloche : le haut est en bas | Ударь в колокол — верх станет низом | ベルをたたくと、上と下がさかさま | 종을 치면 위아래가 바뀌어요 | 敲钟，上下颠倒 | 敲鐘，上下顛倒
        Hints/BellTips | Strike the bell: they tip over | Frappe la cloche : ils basculent | Ударь в колокол — они опрокинутся | ベルをたたくと、てきがひっくり返る | 종을 치면 적들이 뒤집어져요 | 敲钟，让他们四脚朝天 | 敲鐘，讓他們四腳朝天
        Hints/Web | Knock an apple up into the web | Envoie une pomme dans la toile | Подбей яблоко вверх, в паутину | リンゴをクモのすに打ち上げよう | 사과를 거미줄로 쳐올려요 | 把苹果向上打进蛛网 | 把蘋果向上打進蛛網
        Hints/Crate | Throw three pots into the crate | Lance trois pots dans la caisse | Брось в ящик три горшка | 植木ばちを3つ、木箱に投げ入れよう | 화분 세 개를 상자에 던져 넣어요 | 把三个花盆扔进箱子 | 把三個花盆丟進箱子
        Hints/Belts | Pull the lever to reverse the belts | Tire le levier : les tapis s'inversent | Дёрни рычаг — ленты пойдут обратно | レバーを引くと、ベルトが反対に動く | 레버를 당기면 벨트가 거꾸로 돌아요 | 拉动拉杆，传送带就会反转 | 拉動拉桿，輸送帶就會反轉
        Hints/Bubble | Jump into a bubble: it takes you up | Saute dans une bulle : elle te soulève | Прыгни в пузырь: он поднимет тебя | あわにとびこむと、上まで運んでくれる | 비눗방울에 뛰어들면 위로 올라가요 | 跳进泡泡里，它会带你上去 | 跳進泡泡裡，它會帶你上去
        Hints/Knobs | Strike the knobs: drawers slide out | Frappe les poignées : les tiroirs sortent | Бей по ручкам — ящики выдвинутся | 取っ手をたたくと引き出しが出てくる | 손잡이를 치면 서랍이 나와요 | 敲把手，抽屉就会滑出来 | 敲把手，抽屜就會滑出來
        Hints/Painted | Strike lamps: painted things turn real | Frappe les lampes : le décor devient vrai | Бей по лампам — нарисованное оживёт | ランプをたたくと絵が本物になる | 램프를 치면 그림이 진짜가 돼요 | 把灯敲亮，画的东西就变成真的 | 把燈敲亮，畫的東西就變成真的
        Hints/Crank | Strike the crank, then glide up | Frappe la manivelle, puis plane | Ударь по рукоятке и лети вверх | ハンドルをたたいて、風に乗ろう | 손잡이를 치고 바람을 타요 | 敲摇柄，再乘风滑翔上去 | 敲搖柄，再乘風滑翔上去
        Hints/AllThree | For the key, light all three within 5 seconds | Pour la clé, allume les trois en 5 secondes | Зажги все три за 5 секунд — ключ твой | カギがほしいなら、5秒で3つともつけよう | 열쇠를 얻으려면 5초 안에 셋 다 켜요 | 想要钥匙？5秒内点亮三盏灯笼 | 想要鑰匙？5秒內點亮三盞燈籠
        Hints/InOneBreath | Three lanterns must burn together | Il faut trois lanternes allumées à la fois | Три фонаря должны гореть разом | 3つのランタンを同時につけよう | 등불 셋이 함께 켜져야 해요 | 三盏灯笼要同时亮着 | 三盞燈籠要同時亮著
        Hints/Tips | Stand under the berries to tip the bough | Mets-toi sous les baies : la branche penche | Встань под ягодами — ветка наклонится | ベリーの下に立って、えだをかたむけよう | 열매 아래에 서서 나뭇가지를 기울여요 | 站到浆果下面，压低树枝 | 站到漿果下面，壓低樹枝
        Hints/LeadsBack | Follow the string back, then tip its bough | Suis la ficelle en arrière et fais pencher sa branche | Иди назад вдоль верёвки и наклони ветку | ひもをたどってもどり、えだをかたむけよう | 줄을 따라 돌아가 그 나뭇가지를 기울여요 | 顺着绳子往回走，压低那根树枝 | 順著繩子往回走，壓低那根樹枝
        Hints/SpringyCap | Jump as you bounce: you'll fly higher | Saute au rebond : tu iras plus haut | Прыгни при отскоке — взлетишь выше | はねるときにジャンプすると、もっと高くとべる | 튕길 때 점프하면 더 높이 올라가요 | 弹起时再跳，飞得更高 | 彈起時再跳，飛得更高
        Hints/Tree | Zigzag up, and light three lanterns | Monte en zigzag, allume 3 lanternes | Поднимись зигзагом и зажги три фонаря | ジグザグに登って、ランタンを3つともつけよう | 지그재그로 올라 등불 셋을 켜요 | 左右跳着往上，点亮三盏灯笼 | 左右跳著往上，點亮三盞燈籠
        Hints/LitDoor | Up to the lit door | Monte à la porte éclairée | Наверх, к освещённой двери | あかりのついたドアまで登ろう | 불 켜진 문까지 올라가요 | 往上，去亮着灯的那扇门 | 往上，去亮著燈的那扇門
        Hints/AllFour | Keep all four singing | Les quatre doivent chanter ensemble | Пусть поют все четыре | 4つとも、ずっと歌わせよう | 넷이 함께 노래하게 해요 | 让四口钟一起唱下去 | 讓四口鐘一起唱下去
        Hints/Sleepyheads | Beat the sleepyheads first | Bats d'abord les dormeurs | Сначала прогони сонную мелюзгу | まず、ねぼすけたちをたおそう | 잠꾸러기들부터 물리쳐요 | 先打败瞌睡虫 | 先打敗瞌睡蟲
        Hints/Swings | Strike the lanterns: swings come down | Frappe les lanternes :\ndes balançoires descendent | Бей по фонарям — спустятся качели | ランタンをたたくと、ブランコがおりてくる | 등불을 치면 그네가 내려와요 | 敲灯笼，秋千就会降下来 | 敲燈籠，鞦韆就會降下來
        Hints/BothBells | Both bells must ring together | Fais sonner les deux clochettes à la fois | Оба колокольчика должны звенеть разом | 2つのベルを同時に鳴らそう | 두 종이 함께 울려야 해요 | 两个铃铛要同时响 | 兩個鈴鐺要同時響
        Hints/Pots | Strike a pot, aim, strike again | Frappe un pot, vise, refrappe | Ударь по горшку, прицелься, бей снова | 植木ばちをたたき、ねらって、もう一度 | 화분을 치고, 겨누고, 다시 쳐요 | 打花盆，瞄准，再打一次 | 打花盆，瞄準，再打一次
        Hints/CallPellwin | Change hero: Pellwin can open this | Change de héros : Pellwin sait l'ouvrir | Смени героя: откроет Pellwin | 交代しよう。Pellwinなら開けられる | 영웅 교체: Pellwin이 열 수 있어요 | 换 Pellwin 上场，他能打开 | 換 Pellwin 上場，他能打開
        Hints/Death | Stay by the light to bring a friend back | Reste près de sa lumière : ton ami revient | Побудь у огонька, и друг вернётся | 光のそばにいると、なかまがもどるよ | 빛 곁에 있어 주면 친구가 돌아와요 | 守在光旁边，伙伴就会回来 | 守在光旁邊，夥伴就會回來
        Hints/Power | Full power! | Pouvoir au maximum ! | Полная сила! | パワーがたまった！ | 파워 최대! | 能量已满！ | 能量已滿！
        Hints/Coins | Pips buy new clothes | Échange tes pépins contre des tenues | За семечки дают новые наряды | タネで新しい服が買える | 씨앗으로 새 의상을 사요 | 果籽可以换新服装 | 果籽可以換新服裝
        Hints/Keys | Keys unlock new skills | Les clés débloquent des talents | Ключи открывают умения | カギで新しいわざをおぼえよう | 열쇠로 새 기술을 배워요 | 钥匙能解锁新技能 | 鑰匙能解鎖新技能

        Banners/Key | Key found! | Clé trouvée ! | Найден ключ! | カギを見つけた！ | 열쇠를 찾았어요! | 找到钥匙了！ | 找到鑰匙了！
        Banners/Playbill | Playbill found! | Affiche trouvée ! | Найдена афиша! | ポスターを見つけた！ | 포스터를 찾았어요! | 找到海报了！ | 找到海報了！
        Banners/Go | Go! | Go ! | Вперёд! | 進め！ | 가자! | 这边！ | 這邊！
        """;
}
