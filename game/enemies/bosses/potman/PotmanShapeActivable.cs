/// Gives the boss his shape for one part of his fight, even if the fight begins with that part. It also pulls out the drawers that he needs then.
public class PotmanShapeActivable : Activable, IPreloads
{
    [Needed] public BossFight fight;
    [Needed] public SceneObject shape;                                   // a template
    public Shuttle[] drawers = [];
    public SceneObject[] drawerFronts = [];                     // solid while this is switched on
    public Activable transition;                                // activated just before he changes his shape, for example to drop hearts for the heroes
    public float halfWidth = 40;                                // units to either side of this object within which he has room

    public IEnumerator<Wait> Preload() => CustomAnimator.Preload(shape);

    public override void Activate()
    {
        if (transition != null) transition.Activate();
        foreach (var drawer in drawers) drawer.StaysAtEnd = true;
        foreach (var front in drawerFronts)
        {
            front.Active = true;
            LiftHeroesOut(front.Get<Collider>().Bounds);
        }
        if (fight.Boss is not AI2DController now || now == null) return;
        if (now.Name.Replace("(Clone)", "") != shape.Name)
        {
            fight.Follow(EngineObject.Copy(shape, now.Transform.Position, Quaternion.Identity).Get<AI2DController>());
            now.DestroySelf();
        }
        var place = fight.Boss.Transform;
        place.Position = place.Position with { X = Math.Clamp(place.Position.X, Transform.Position.X - halfWidth, Transform.Position.X + halfWidth) };
    }

    // Heroes who fight under a drawer would be stuck in it.
    static void LiftHeroesOut(Rect drawer)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead || !drawer.Contains(hero.GetCenterPosition().Flat())) continue;
            ThrowsBack.Carry(hero, hero.GetRigidPosition() with { Y = drawer.Top + 1 });
            MovementUtility.ShowArrival(hero);
        }
    }

    /// Pushes the drawers back in, because the boss no longer needs them.
    public override void Deactivate()
    {
        foreach (var drawer in drawers) drawer.StaysAtStart = true;
        foreach (var front in drawerFronts) front.Active = false;
    }
}
