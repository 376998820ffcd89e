namespace Brondelix.Content;

/// All places of the garden map, in the order in which players go through them; each x and y is a pixel of a picture of 1280 by 720.
/// A level that isn't built yet has its name here. As soon as there is one of that scene, its card counts.
static class Garden
{
    public sealed record World(string Names, (float x, float y) Plate, float Size, params Place[] Places)
    {
        public string Term => "GardenMap/" + English(Names);
    }

    /// `Way` leads there from the place before, where it isn't the straight one.
    public sealed record Place(float X, float Y, Action<SceneObject> Joke, params Stage[] Levels)
    {
        public string Boss { get; init; }
        public Way[] Ways { get; init; } = [];
    }

    /// A level, or one of several that share a place.
    public sealed record Stage(string Scene, string Names)
    {
        public bool IsMidBoss { get; init; }

        Level Built => Array.Find(Content.Levels.All, level => level.Scene == Scene);
        public bool IsBuilt => Built is not null;
        public string Term => Built is { } level ? level.Card.Term : "World And Level Names/" + English(Names);
    }

    /// Stones on the ground, or sparks through the air.
    public sealed record Way(bool Flies, params (float x, float y)[] Points);

    static string English(string names) => names.Split('|')[0].Trim();

    public static readonly World[] Worlds =
    [
        new("The Orchard | Le Verger | Сад | 果樹園 | 과수원 | 果园 | 果園", default, 1,
            new(84, 560, GardenJokes.Worm, new Stage("Orchard", "Lantern Orchard")),
            new(218, 472, GardenJokes.Mill, new Stage("Meadow", "Dandelion Meadow")),
            new(330, 598, GardenJokes.Seesaw, new Stage("Bough", "Crooked Bough | La Branche tordue | Кривой сук | 曲がった大枝 | 굽은 나뭇가지 | 弯弯树枝 | 彎彎樹枝")),
            new(598, 490, GardenJokes.Boots, new Stage("HedgeBoss", "The Long Hedge | La Longue Haie | Длинная изгородь | 長い生け垣 | 긴 산울타리 | 长长的树篱 | 長長的樹籬")) { Boss = "centipede" }),
        new("Glasshouse | La Serre | Теплица | 温室 | 온실 | 玻璃温室 | 玻璃溫室", (212, 190), 0.78f,
            new(126, 300, GardenJokes.Tongs,
                new Stage("Bench-1", "The Potting Bench | L'Établi de rempotage | Рабочий стол садовника | 鉢植えの作業台 | 화분 작업대 | 盆栽工作台 | 盆栽工作臺"),
                new Stage("Bench-2", "Long Fingers | Les Longs Doigts | Длинные Пальцы | 長い指 | 긴 손가락 | 长手指 | 長手指") { IsMidBoss = true })
            {
                Ways = [new(false, (598, 490), (556, 474), (512, 464)), new(true, (424, 376), (360, 270), (240, 236), (126, 300))],       // in at the can's door, out of its spout
            },
            new(330, 312, GardenJokes.Bath, new Stage("Panes", "Wet Panes | Les Vitres mouillées | Мокрые стёкла | ぬれた窓ガラス | 젖은 유리창 | 湿玻璃 | 濕玻璃")),
            new(510, 286, GardenJokes.Post, new Stage("PotBoss", "The Potman | L'Homme aux pots | Горшечник | 鉢おとこ | 화분 사나이 | 花盆人 | 花盆人")) { Boss = "potman" }),
        new("Under the Roots | Sous les racines | Под корнями | 根っこの下 | 뿌리 아래 | 树根之下 | 樹根之下", (730, 398), 0.78f,
            new(640, 282, GardenJokes.Pendulum, new Stage("Lights", "Lights Below | Les Lumières d'en bas | Огни внизу | 地下のあかり | 땅속 불빛 | 地下的光 | 地下的光")),
            new(744, 322, GardenJokes.Soup, new Stage("Supper", "Supper Upside Down | Le Souper à l'envers | Ужин вверх дном | さかさまの夕食 | 거꾸로 저녁 식사 | 颠倒的晚餐 | 顛倒的晚餐")),
            new(862, 280, GardenJokes.Snore, new Stage("DigBoss", "Quiet, Please | Silence, s'il vous plaît | Тише, пожалуйста | お静かに | 조용히 해 주세요 | 请安静 | 請安靜")) { Boss = "digger" }),
        new("Ember Beds | Les Lits de braises | Угольные грядки | おき火の花壇 | 잉걸불 화단 | 余烬花圃 | 餘燼花圃", (800, 664), 0.78f,
            new(690, 530, GardenJokes.Clay, new Stage("Clay", "Hot Clay | L'Argile brûlante | Горячая глина | 熱い粘土 | 뜨거운 점토 | 滚烫的黏土 | 滾燙的黏土"))
            {
                Ways = [new(false, (862, 280), (866, 340), (858, 420)), new(true, (806, 506), (770, 498), (690, 530))],                     // down the kiln's chimney, out of its mouth
            },
            new(772, 584, GardenJokes.Hen, new Stage("Kiln", "Kiln Road | La Route des fours | Дорога печей | かまど街道 | 가마 길 | 窑炉路 | 窯爐路")),
            new(866, 528, GardenJokes.Moon, new Stage("MFBoss", "The Last Lamp | La Dernière Lampe | Последняя лампа | 最後のランプ | 마지막 등불 | 最后一盏灯 | 最後一盞燈")) { Boss = "moth" }),
    ];

    /// The start of the level that a level's exit opens, also when that isn't built yet. After the last one, and one without a place here, it says nothing.
    public static Destination After(string scene)
    {
        var next = Stages.SkipWhile(stage => stage.Scene != scene).Skip(1).FirstOrDefault();
        return next is null ? new() : CheckPoints.StartOf(next.Scene);
    }

    public static IEnumerable<Stage> Stages => Worlds.SelectMany(world => world.Places).SelectMany(place => place.Levels);
}
