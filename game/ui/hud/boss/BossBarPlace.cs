/// Keeps the boss's life bar between the stick and the buttons for fingers while they are shown. If there is too little room, the bar gets smaller.
public class BossBarPlace : Behaviour
{
    public float width;                             // units from the left rim of the boss's portrait to the last of his lives
    public float overhang;                          // units by which the portrait sticks out to the left of the bar's own place

    CanvasRect box;
    float builtAt;

    public override void OnWake() => (box, builtAt) = (Get<CanvasRect>(), Get<CanvasRect>().AnchoredPosition.X);

    public override void OnLateFrame()
    {
        var (left, right) = PlayerUI.Current.TouchMargins;
        float screen = box.ParentRect.Width, size = MathF.Min(1, (screen - left - right) / width);
        Transform.LocalScale = new(size, size, 1);
        box.AnchoredPosition = box.AnchoredPosition with { X = MathF.Max(left - screen / 2 + overhang * size, MathF.Min(builtAt, screen / 2 - right - (width - overhang) * size)) };
    }
}
