namespace Brondelix.Engine;

public sealed partial class Canvas
{
    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
