using System.Globalization;

namespace Brondelix.Desktop;

/// The arguments that the program was started with.
sealed class Options
{
    /// The help text. `play --help` shows it too, before anything is built.
    public static string Help => new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("help")!).ReadToEnd().TrimEnd();

    public string? Scene, ScreenshotPath, FilmPath, DataFolder, Content;
    public Presses? Presses;
    public int Width = 1280, Height = 720;
    public float FilmStart, EndTime = 1, PictureInterval = float.PositiveInfinity;
    public float? StartX, StartBelowY;
    public bool FullScreen, HasSteadyFrames, HasSize, WaitsForContent, IsInteractive, LogsLoading;

    public bool PlaysItself => HasSteadyFrames || ScreenshotPath is not null || Presses is not null;

    public Options(string[] arguments)
    {
        int i = 0;
        for (; i < arguments.Length; i++)
            switch (arguments[i])
            {
                case "--scene": Scene = Next(); break;
                case "--at":
                    var place = Next().Split(',');
                    (StartX, StartBelowY) = (Number(place[0]), place.Length > 1 ? Number(place[1]) : null);
                    break;
                case "--content": Content = Path.GetFullPath(Next()); break;
                case "--when-told": WaitsForContent = true; break;
                case "--data": DataFolder = Path.GetFullPath(Next()); break;
                case "--lantern": Next(); break;                        // the game itself reads this option and the next two
                case "-skipScene" or "+connect_lobby": i++; break;
                case "--screenshot": ScreenshotPath = Next(); break;
                case "--film": (FilmPath, HasSteadyFrames) = (Next(), true); break;
                case "--from": FilmStart = Number(Next()); break;
                case "--after": EndTime = Number(Next()); break;
                case "--every": PictureInterval = MathF.Max(0.5f, Number(Next())); break;
                case "--full-screen": FullScreen = true; break;
                case "--log": LogsLoading = true; break;
                case "--steady": HasSteadyFrames = true; break;
                case "--development": App.IsDevelopment = true; break;
                case "--press":
                    string presses = Next();
                    if (presses == "-") IsInteractive = true;
                    else Presses = new(presses);
                    break;
                case "--size":
                    var size = Next().Split('x');
                    if (size.Length != 2) throw new ArgumentException("--size wants two numbers, like 1280x720");
                    (Width, Height, HasSize) = ((int)Number(size[0]), (int)Number(size[1]), true);
                    break;
                default: throw new ArgumentException($"Unknown: {arguments[i]}\n{Help}");
            }

        if (Scene is not null && arguments.Contains("--lantern")) throw new ArgumentException("--lantern begins at the title: leave --scene out, or use --at");
        if (FilmPath is not null && FilmStart >= EndTime) throw new ArgumentException("--film needs a --from that lies before --after");

        string Next() => ++i < arguments.Length ? arguments[i] : throw new ArgumentException($"{arguments[i - 1]} wants a value\n{Help}");
    }

    static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value) ? value : throw new ArgumentException($"{text} isn't a number");
}
