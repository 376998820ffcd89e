namespace Brondelix.Content.Figures;

public partial class Yestin
{
    static readonly Pose stand = new();

    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Setup", 1, loops: true).At(0, stand),
    ];
}
