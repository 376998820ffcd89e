namespace Brondelix.Content;

/// All places of the garden map, in the order in which players go through them; each x and y is a pixel of a picture of 1280 by 720.
public static class Garden
{
    public sealed record World(string TranslatedNames, (float x, float y) LabelPlace, float Size, params Place[] Places)
    {
        public string Term => "GardenMap/" + TranslatedNames.Split('|')[0].Trim();
    }

    /// `Ways` lead here from the place before. Without any, a straight path does.
    public sealed record Place(float X, float Y, Action<SceneObject> Joke, params Stage[] Levels)
    {
        public string Boss { get; init; }
        public Way[] Ways { get; init; } = [];
    }

    /// A level, or one of several that share a place.
    public sealed record Stage(string Scene)
    {
        public bool IsMidBoss { get; init; }

        public LevelCard Card => Array.Find(Content.Levels.All, level => level.Scene == Scene).Card;
        public string Term => Card.Term;
    }

    /// Stones on the ground, or sparks through the air.
    public sealed record Way(bool Flies, params (float x, float y)[] Points);

    public static readonly World[] Worlds =
    [
        new("The Orchard | Le Verger | Сад | くだもの園 | 과수원 | 果园 | 果園", default, 1,
            new(84, 560, GardenJokes.Worm, new Stage("Orchard")),
            new(218, 472, GardenJokes.Mill, new Stage("Meadow")),
            new(330, 598, GardenJokes.Seesaw, new Stage("Bough")),
            new(580, 490, GardenJokes.Boots, new Stage("HedgeBoss")) { Boss = "centipede" }),
        new("Glasshouse | La Serre | Теплица | 温室 | 온실 | 玻璃温室 | 玻璃溫室", (218, 110), 0.78f,
            new(126, 300, GardenJokes.Tongs,
                new Stage("Bench-1"),
                new Stage("Bench-2") { IsMidBoss = true })
            {
                // the way leads into the watering can by its door, and out by its spout
                Ways = [new(false, (580, 490), (546, 474), (512, 464)), new(true, (424, 376), (360, 270), (240, 236), (126, 300))],
            },
            new(330, 312, GardenJokes.Bath, new Stage("Panes")),
            new(510, 286, GardenJokes.Post, new Stage("PotBoss")) { Boss = "potman" }),
        new("Under the Roots | Sous les racines | Под корнями | 根っこの下 | 뿌리 아래 | 树根之下 | 樹根之下", (756, 94), 0.78f,
            new(640, 282, GardenJokes.Pendulum, new Stage("Lights")),
            new(744, 322, GardenJokes.Soup, new Stage("Supper")),
            new(862, 280, GardenJokes.Snore, new Stage("DigBoss")) { Boss = "digger" }),
        new("Ember Beds | Les Lits de braises | Угольные грядки | おき火の花だん | 불씨 화단 | 火红的花坛 | 火紅的花壇", (800, 690), 0.78f,
            new(714, 530, GardenJokes.Clay, new Stage("Clay"))
            {
                // the way leads down the kiln's chimney, and out of its mouth
                Ways = [new(false, (862, 280), (866, 340), (858, 420)), new(true, (806, 506), (770, 498), (714, 530))],
            },
            new(788, 588, GardenJokes.Hen, new Stage("Kiln")),
            new(866, 528, GardenJokes.Moon, new Stage("MFBoss")) { Boss = "moth" }),
    ];

    /// Returns the start of the next level. It is empty after the last level, and after a level that isn't on the map.
    public static Destination NextLevelAfter(string scene)
    {
        var next = Stages.SkipWhile(stage => stage.Scene != scene).Skip(1).FirstOrDefault();
        return next is null ? new() : CheckPoints.StartOf(next.Scene);
    }

    /// Returns the level whose board of times this level uses. Levels that share a place share one board, and one time on it.
    public static string LeaderboardOf(string scene) => Worlds.SelectMany(world => world.Places)
        .FirstOrDefault(place => Array.Exists(place.Levels, stage => stage.Scene == scene))?.Levels[0].Scene ?? scene;

    /// Returns the number by which saves know the level's world. Levels that aren't on the map belong to the first world.
    public static int WorldOf(string scene) => Math.Max(0, Array.FindIndex(Worlds, world => Array.Exists(world.Places, place => Array.Exists(place.Levels, stage => stage.Scene == scene))));

    public static IEnumerable<Stage> Stages => Worlds.SelectMany(world => world.Places).SelectMany(place => place.Levels);
}
