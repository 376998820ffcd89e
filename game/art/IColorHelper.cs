/// Colours a thing, whatever draws it.
// later: things with a colour of their own, and colours as text.
public interface IColorHelper
{
    static void ApplyColorToGameObject(Color color, SceneObject target, bool applyOnChildren, bool changeAplha, bool applyToControllerOtherObjects)
    {
        if (applyOnChildren)
            foreach (var child in target.Transform) ApplyColorToGameObject(color, child.Object, true, changeAplha, false);
        ApplyOnThis(color, target.Transform, changeAplha);
        if (applyToControllerOtherObjects && target.Get<Custom2DController>().Is(out var character))
            ApplyColorToGameObject(color, character.RelatedGameObject, applyOnChildren, changeAplha, false);
    }

    static void ApplyOnThis(Color color, Transform target, bool changeAplha)
    {
        if (target == null) return;
        if (target.Get<SpriteRenderer>().Is(out var sprite)) sprite.color = Over(sprite.color);
        else if (target.Get<ParticleSystem>().Is(out var particles)) particles.startColor = Over(particles.startColor);
        else if (target.Get<Renderer>().Is(out var other) && other.SharedMaterial != null) other.Material.Color = Over(other.Material.Color);

        Color Over(Color old) => changeAplha ? color : color.WithAlpha(old.A);
    }
}
