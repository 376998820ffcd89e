namespace Brondelix.Engine;

/// Places its children side by side, or one under the other, and takes the size that they need.
public sealed class Row : Behaviour
{
    public bool isColumn;                   // puts them one under the other
    public float gap;
    public Vector4 margin;                  // left, bottom, right, top
    public Vector2 align = new(0.5f);       // where the content stands when there is more room: (0, 1) is the upper left
    public bool fitsContent = true;         // its own rectangle grows and shrinks with the content
    public bool resizesChildren;            // texts and images get the size that they would like

    /// The size that its content needs, margins included. Rows among its children are arranged first.
    public Vector2 Measure()
    {
        float along = 0, across = 0;
        int count = 0;
        foreach (var child in Transform)
        {
            if (ArrangedRect(child) is not { } rect) continue;
            if (child.Get<Row>() is { Enabled: true } row) row.Arrange();
            else if (resizesChildren && child.Get<Graphic>() is { } graphic)
            {
                rect.Width = graphic.PreferredSize.X;
                rect.Height = graphic.PreferredSize.Y;          // a text's height follows from its width
            }
            var size = rect.Size;
            along += isColumn ? size.Y : size.X;
            across = MathF.Max(across, isColumn ? size.X : size.Y);
            count++;
        }
        along += gap * Math.Max(0, count - 1);
        return (isColumn ? new Vector2(across, along) : new(along, across)) + new Vector2(margin.X + margin.Z, margin.Y + margin.W);
    }

    /// Measures the row's content and puts it in place. The engine calls this in every frame.
    public void Arrange()
    {
        var needed = Measure();
        var own = Object.GetOrAdd<CanvasRect>();
        if (fitsContent) own.Size = needed;
        var area = own.Area;
        var free = area.Size - needed;
        var room = Rect.Between(area.Min + new Vector2(margin.X, margin.Y), area.Max - new Vector2(margin.Z, margin.W));
        float at = isColumn ? room.Top - free.Y * (1 - align.Y) : room.Left + free.X * align.X;
        foreach (var child in Transform)
        {
            if (ArrangedRect(child) is not { } rect) continue;
            var size = rect.Size;
            var corner = isColumn ? new Vector2(room.Left + (room.Width - size.X) * align.X, at - size.Y) : new(at, room.Bottom + (room.Height - size.Y) * align.Y);
            rect.LocalPosition = corner + rect.Pivot * size;
            at += isColumn ? -size.Y - gap : size.X + gap;
        }
    }

    static CanvasRect? ArrangedRect(Transform child) => child.Object.Active ? child.Get<CanvasRect>() : null;
}
