namespace Brondelix.Engine;

public record struct ColorStop(float Position, Color Color);

/// Colours along a way from 0 to 1, blended between stops. Before the first and after the last stop, the colour doesn't change.
public sealed class Gradient
{
    [Stored] List<ColorStop> stops = new();

    public Gradient() { }

    /// The stops may come in any order.
    public Gradient(params ReadOnlySpan<ColorStop> stops)
    {
        foreach (var stop in stops) Add(stop);
    }

    public static Gradient Between(Color from, Color to) => new(new ColorStop(0, from), new ColorStop(1, to));

    public IReadOnlyList<ColorStop> Stops => stops;

    public void Add(ColorStop stop)
    {
        int at = stops.Count;
        while (at > 0 && stops[at - 1].Position > stop.Position) at--;
        stops.Insert(at, stop);
    }

    /// Returns the colour at a place from 0 to 1; white if there are no stops.
    public Color At(float place)
    {
        if (stops.Count == 0) return Color.White;
        if (!(place > stops[0].Position)) return stops[0].Color;
        for (int i = 1; i < stops.Count; i++)
        {
            if (place >= stops[i].Position) continue;
            var (from, to) = (stops[i - 1], stops[i]);
            return Numbers.Blend(from.Color, to.Color, (place - from.Position) / (to.Position - from.Position));
        }
        return stops[^1].Color;
    }
}
