// later: everything that has a colour.
public interface IColorHelper
{
    static void ApplyColorToGameObject(Color color, SceneObject target, bool applyOnChildren, bool changeAplha, bool applyToControllerOtherObjects) { }
}
