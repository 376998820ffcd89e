/// Drops a copy of something again and again, to try it out.
public class PrefabSpawnerPrototypage : Behaviour
{
    public SceneObject prefab;
    public float delay = 1;                                     // seconds

    Transform trans;

    public override void OnEnabled()
    {
        trans = Transform;
        Run(Spawn());
    }

    IEnumerator<Wait> Spawn()
    {
        while (true)
        {
            Copy(prefab, trans.Position, Quaternion.Identity);
            yield return Wait.Seconds(delay);
        }
    }
}
