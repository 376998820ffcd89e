/// A trigger that an enemy carries. It knows which other enemies stand in it.
public class EnemyVisibility : Behaviour
{
    public SceneObject attachedEnemy;

    public List<VisibleObjectAndEnemyFight> VisibleObjects { get; } = new();

    public override void OnStart()
    {
        if (attachedEnemy == null) TavikDebug.DebugLog("Missing attachedEnemy in EnemyVisibility");
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (OwnerOf(contact).Is(out var other) && other != attachedEnemy && IndexOf(other) < 0) VisibleObjects.Add(new() { enemy = other, enemyFight = other.Get<EnemyFight>() });
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (OwnerOf(contact).Is(out var other) && IndexOf(other) is >= 0 and var at) VisibleObjects.RemoveAt(at);
    }

    public override void OnFrame() => VisibleObjects.RemoveAll(static seen => seen.enemy == null || seen.enemyFight == null);

    // While this object is switched off, it can't notice enemies that walk out of the trigger. So it forgets all enemies.
    public override void OnDisabled()
    {
        if (!Object.ActiveInHierarchy) VisibleObjects.Clear();
    }

    static SceneObject OwnerOf(in Contact contact) => contact.Other.Transform.GetComponentInParents<HealthManager>().Is(out var health) ? health.Object : null;

    int IndexOf(SceneObject enemy)
    {
        for (int i = 0; i < VisibleObjects.Count; i++)
            if (VisibleObjects[i].enemy == enemy) return i;
        return -1;
    }
}
