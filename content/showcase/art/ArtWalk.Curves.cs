namespace Brondelix.Content;

// Ground along curves: pieces, corners and caps.
public sealed partial class ArtWalk
{
    Action[] Curves => [Bricks, Pipes, Planks, Tiles];

    void Bricks()
    {
        float x = Station(76, "Bricks", "one closed line");
        Laid(Masonry.Bricks((x + 6, 0), (x + 6, 6), (x + 18, 6), (x + 18, 12), (x + 34, 12), (x + 48, 8), (x + 58, 8), (x + 58, 0)));
    }

    void Pipes()
    {
        float x = Station(60, "Pipes", "corners and caps");
        Laid(Masonry.Pipes((x + 4, 6), (x + 16, 6), (x + 16, 12), (x + 34, 12), (x + 34, 6), (x + 48, 6)));
    }

    void Planks()
    {
        float x = Station(56, "Planks", "jump through them");
        Laid(Masonry.Planks((x + 6, 5), (x + 20, 5), (x + 30, 9), (x + 48, 9)));
    }

    void Tiles()
    {
        float x = Station(76, "Tiles", "a band that bends");
        Laid(Masonry.Tiles((x + 6, 0), (x + 6, 6), (x + 18, 8), (x + 30, 6), (x + 40, 11), (x + 60, 11), (x + 60, 5), (x + 46, 5), (x + 42, 0)));
    }

    // Over it hangs the line that it was made of, half as large.
    static void Laid(QuorCurve curve)
    {
        const float Size = 0.4f, Height = 20;
        var plan = Place("Plan", curve.Transform.Position.X, World(0, Height).Y, 0.3f).Scaled(Size, Size);
        var points = Array.ConvertAll(curve.Points, point => point.PositionLocal.Flat().At(0));
        plan.With<LineRenderer>(l =>
        {
            (l.inWorld, l.isClosed, l.width) = (false, curve.Closed, 0.4f);
            l.color = Gradient.Between(Color.Hex("#fff6d0"), Color.Hex("#fff6d0"));
            l.SetPoints(points);
        });
        foreach (var point in points) plan.Child("Point", o => o.At(point.X, point.Y, -0.02f).Drawn("glasshouse/planks/nail").Scaled(1.4f, 1.4f));
    }
}
