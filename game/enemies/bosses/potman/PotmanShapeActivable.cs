/// With a step of his fight: he has that shape, also when the fight begins there, and what shall be out for it comes out and stays.
public class PotmanShapeActivable : Activable
{
    [Needed] public BossFight fight;
    public SceneObject shape;                                   // a template
    public Shuttle[] drawers = [];
    public SceneObject[] fronts = [];                           // solid from now on

    public override void Activate()
    {
        foreach (var drawer in drawers) drawer.StaysThere = true;
        foreach (var front in fronts) front.Active = true;
        if (fight.Boss is not AI2DController now || now == null || shape == null || now.Name.Replace("(Clone)", "") == shape.Name) return;
        var next = EngineObject.Copy(shape, now.Transform.Position, Quaternion.Identity).Get<AI2DController>();
        now.DestroySelf();
        fight.Follow(next);
    }
}
