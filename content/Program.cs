using Brondelix.Content;
using Brondelix.Content.Puppets;
using Brondelix.Content.Sounding;

try
{
    if (Previews.Paint(args) || SoundExport.Write(args) || TunedValues.Print(args) || UnusedFeatures.Print(args)) return 0;
    Console.Write(args switch
    {
        [] => Builder.Build(Project.Content),
        ["--scene", var scene, "--into", var folder] => Builder.Build(Path.GetFullPath(folder), scene),
        ["--stock", var batch] => SharedContent.Build(Enum.Parse<Batch>(batch)),
        ["--for-players", "--into", var folder] => Builder.Build(Path.GetFullPath(folder), isForPlayers: true),
        _ => throw new ContentException("Unknown arguments: give none to build everything, or --scene NAME --into FOLDER, or --for-players --into FOLDER"),
    });
    return 0;
}
catch (Exception error)
{
    var cause = error;
    while (cause is not (null or ContentException)) cause = cause.InnerException;           // an error in a static field's first value arrives wrapped in others
    Console.Error.WriteLine($"Content error: {cause?.Message ?? error.ToString()}");
    return 1;
}
