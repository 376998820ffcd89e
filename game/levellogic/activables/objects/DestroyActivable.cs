/// Removes objects from the level, both when activated and when deactivated. Pooled objects go back to their pool.
public class DestroyActivable : ReferenceActivable
{
    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOn<SceneObject>(DoDestroy);
        ActsOn<Custom2DController>((activated, character) => DoDestroy(activated, character.Object));
        base.OnEnabled();
    }

    static void DoDestroy(bool activated, SceneObject target) => PrefabPool.Release(target);
}
