/// Knows the bonuses that lie in the level, so that computer-played heroes can go for them.
public class BonusManager : SingletonNoEdit<BonusManager>
{
    const string Peach = "BabyPeach";

    static readonly List<SceneObject> allBonuses = new();

    public override void OnStart() => EventManager.AddListener(CustomMessage.AllScenesLoaded, ClearBonuses);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, ClearBonuses);
    public override void OnFrame() => allBonuses.RemoveAll(static each => each == null);

    void ClearBonuses(object argument) => allBonuses.Clear();

    public static void AddBonus(SceneObject bonus)
    {
        if (bonus != null && !allBonuses.Contains(bonus)) allBonuses.Add(bonus);
    }

    public static void RemoveBonus(SceneObject bonus) => allBonuses.Remove(bonus);

    /// Returns null if there is none.
    public static SceneObject GetClosestBonus(Vector3 position, bool evenPeach)
    {
        allBonuses.RemoveAll(static each => each == null || !each.ActiveInHierarchy);
        int closest = TavikGeometry.GetIndexOfClosestPoint(position, allBonuses, evenPeach ? "" : Peach);
        return closest < 0 ? null : allBonuses[closest];
    }
}
