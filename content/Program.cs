using Brondelix.Content;
using Brondelix.Content.Puppets;
using Brondelix.Content.Sounding;

if (Previews.Paint(args) || Listening.Write(args)) return 0;

try
{
    if (Figures.Print(args) || Unmet.Print(args)) return 0;
    Console.Write(args switch
    {
        [] => Builder.Build(Path.Combine(Project.Build, "content")),
        ["--scene", var scene, "--into", var folder] => Builder.Build(Path.GetFullPath(folder), scene),
        ["--stock"] => Stock.Build(),
        ["--for-players", "--into", var folder] => Builder.Build(Path.GetFullPath(folder), isForPlayers: true),
        _ => throw new ContentException("Give no arguments to build everything, or --scene NAME --into FOLDER, or --for-players --into FOLDER"),
    });
    return 0;
}
catch (Exception error)
{
    Console.Error.WriteLine($"Content error: {(error is ContentException ? error.Message : error)}");
    return 1;
}
