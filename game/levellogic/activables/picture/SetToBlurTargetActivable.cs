/// While it is activated, its targets are drawn as part of the background.
public class SetToBlurTargetActivable : ReferenceActivable
{
    public string SetToChildrenCalled = "Graphics";     // child that holds the drawing of targets that aren't characters

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOn<SceneObject>(SetToBlur);
        ActsOn<Custom2DController>(EffectiveSetToBlur);
        base.OnEnabled();
    }

    void SetToBlur(bool activated, SceneObject target)
    {
        if (target.Get<Custom2DController>().Is(out var character)) EffectiveSetToBlur(activated, character);
        else if (target.Transform.FindChildRecursive(SetToChildrenCalled).Is(out var looks)) EffectiveSetToBlur(activated, looks.Object);
    }

    static void EffectiveSetToBlur(bool activated, Custom2DController character) => EffectiveSetToBlur(activated, character.graphics);

    static void EffectiveSetToBlur(bool activated, SceneObject looks)
    {
        if (looks != null) looks.Layer = GetLayer(activated);
    }

    static int GetLayer(bool activated) => activated ? Layers.BackgroundArt : Layers.Art;
}
