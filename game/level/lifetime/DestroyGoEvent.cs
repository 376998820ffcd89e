/// Removes something when level logic or a clip says so.
public class DestroyGoEvent : Behaviour
{
    [Needed] public SceneObject toDestroy;

    public void DestroyGo()
    {
        if (toDestroy != null) PrefabPool.Release(toDestroy);
    }
}
