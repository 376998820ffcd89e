using Brondelix.Content;
using Brondelix.Content.Puppets;
using Brondelix.Content.Sounding;

if (Previews.Paint(args) || Listening.Write(args)) return 0;

// Builds the game's content into build/content, unless neither a source nor a built file has changed since the last time.
var folder = Path.Combine(Project.Build, "content", "AssetBundles");
var stampFile = Path.Combine(Project.Build, "content", "stamp");
Directory.CreateDirectory(folder);
var sources = Project.Stamp("engine", "game", "content");
if (File.Exists(stampFile) && File.ReadAllText(stampFile) == sources + Project.Stamp(folder)) return 0;

try
{
    App.IsPlaying = false;
    var watch = System.Diagnostics.Stopwatch.StartNew();
    var pack = new Pack(folder);
    foreach (var part in ContentPart.All()) part.Add(pack);
    int changed = pack.Write();
    Pack.DropOldResults();
    File.WriteAllText(stampFile, sources + Project.Stamp(folder));
    Console.WriteLine($"Content built in {watch.Elapsed.TotalSeconds:0.0} s, {changed} files changed");
    return 0;
}
catch (Exception error)
{
    Console.Error.WriteLine($"Content error: {(error is ContentException ? error.Message : error)}");
    return 1;
}
