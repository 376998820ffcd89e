namespace Tavik.Visual;

/// Colours an object, whichever component draws it.
public static class IColorHelper
{
    static readonly List<Transform> allChildrenList = new();

    public static void ApplyColorToGameObject(Color desiredColor, SceneObject go, bool applyOnChildren, bool changeAplha, bool applyToControllerOtherObjects)
    {
        if (go == null) return;
        if (applyOnChildren)
            foreach (var child in go.Transform.FindAllChildren(allChildrenList)) ApplyOnThis(desiredColor, child, changeAplha);
        ApplyOnThis(desiredColor, go.Transform, changeAplha);
        if (applyToControllerOtherObjects && go.Get<Custom2DController>().Is(out var character))
            ApplyColorToGameObject(desiredColor, character.RelatedGameObject, applyOnChildren, changeAplha, false);
    }

    /// If the object has an `IColor`, only that is coloured. Without `changeAplha`, the object stays as transparent as it was.
    public static void ApplyOnThis(Color desiredColor, Transform go, bool changeAplha)
    {
        if (go == null) return;
        if (go.Get<IColor>() is { } own) own.myColor = Over(own.myColor);
        else if (go.Get<SpriteRenderer>().Is(out var sprite)) sprite.color = Over(sprite.color);
        else if (go.Get<ParticleSystem>().Is(out var particles)) particles.startColor = Over(particles.startColor);
        else if (go.Get<Renderer>().Is(out var other) && other.SharedMaterial != null)
        {
            var color = other.Material.Color = Over(other.Material.Color);
            if (other is TrailRenderer trail) trail.color = Gradient.Between(color, color);
        }

        Color Over(Color old) => changeAplha ? desiredColor : desiredColor.WithAlpha(old.A);
    }

    /// Returns "RRGGBB", without alpha.
    public static string ColorToHex(Color color) => $"{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}";

    /// Reads "RRGGBB" or "RRGGBBAA", with or without "#" or "0x" before it.
    public static Color hexToColor(string hex)
    {
        var digits = hex.Replace("0x", "").Replace("#", "");
        return Color.Hex(digits.Length == 8 ? digits : digits[..6]);
    }

    static byte ToByte(float share) => (byte)MathF.Round(float.Clamp(share, 0, 1) * 255);
}
