using System.Globalization;

namespace Brondelix.Desktop;

/// What the program is told when it starts.
sealed class Options
{
    public const string Help = """
        --scene NAME            open this scene by itself
        --at X[,Y]              and begin there on its land, in place of its start, or on what lies under that height
        --content FOLDER        the built content, when it isn't in its usual place
        --data FOLDER           saves and settings lie here; without it a run that plays itself has an empty one of its own
        -skipScene NAME         go to this level in place of the title
        --size WIDTHxHEIGHT     of the window
        --full-screen
        --development           with the makers' tools
        --lantern SCENE:NUMBER  go on from there at once, or from the save's own with "last"; needs those tools
        --log                   tell about each step of loading
        --screenshot FILE       save a picture and end
        --after SECONDS         how long to play before the picture; 1 without it
        --every SECONDS         and one now and then on the way, FILE-12.png after 12 seconds
        --press "D:0.5-2 ..."   play these keys, each held from one second to another; also Pad.South, Pad2.Plugged, Wheel,
                                and at pixels from the upper left Mouse@X,Y Click@X,Y Finger@X,Y Finger@X,Y>X,Y
        --film FILE             film what is played, with its sound and without the HUD; frames are steady then
        --from SECONDS          where the film begins; --after says where it ends
        --steady                every frame counts as a sixtieth of a second, however long it takes
        """;

    public string? Scene, Screenshot, Film, Data;
    public Presses? Presses;
    public int Width = 1280, Height = 720;
    public float From, After = 1, Every = float.PositiveInfinity;
    public float? At, Below;
    public bool FullScreen, Steady, HasSize;

    public bool PlaysItself => Steady || Screenshot is not null || Presses is not null;

    public Options(string[] arguments)
    {
        int i = 0;
        for (; i < arguments.Length; i++)
            switch (arguments[i])
            {
                case "--scene": Scene = Next(); break;
                case "--at":
                    var place = Next().Split(',');
                    (At, Below) = (Number(place[0]), place.Length > 1 ? Number(place[1]) : null);
                    break;
                case "--content": Folders.Content = Path.GetFullPath(Next()); break;
                case "--data": Data = Path.GetFullPath(Next()); break;
                case "--lantern" or "-skipScene" or "+connect_lobby": i++; break;      // the game reads them itself
                case "--screenshot": Screenshot = Next(); break;
                case "--film": (Film, Steady) = (Next(), true); break;
                case "--from": From = Number(Next()); break;
                case "--after": After = Number(Next()); break;
                case "--every": Every = MathF.Max(0.5f, Number(Next())); break;
                case "--full-screen": FullScreen = true; break;
                case "--log": DebugParameters.LogLoading = DebugParameters.LogUI = true; break;
                case "--steady": Steady = true; break;
                case "--development": App.IsDevelopment = true; break;
                case "--press": Presses = new(Next()); break;
                case "--size":
                    var size = Next().Split('x');
                    if (size.Length != 2) throw new ArgumentException("--size wants two numbers, like 1280x720");
                    (Width, Height, HasSize) = ((int)Number(size[0]), (int)Number(size[1]), true);
                    break;
                default: throw new ArgumentException($"Unknown: {arguments[i]}\n{Help}");
            }

        if (Film is not null && From >= After) throw new ArgumentException("--film needs a --from that lies before --after");

        string Next() => ++i < arguments.Length ? arguments[i] : throw new ArgumentException($"{arguments[i - 1]} wants a value\n{Help}");
    }

    static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value) ? value : throw new ArgumentException($"{text} is no number");
}
