/// Keeps heroes between the gates of a fight. Heroes who are shut out, or join outside, are put down inside the nearer gate;
/// heroes who only run against a gate are stopped there, and those who drop out below the fight are brought back. While gravity is reversed, the ceiling is their ground.
public class KeepHeroesInside : Behaviour
{
    const float ReturnHeight = 4;                   // units above the ground where heroes are put
    const float CeilingTolerance = 4;               // units above the ceiling that are still inside, for heroes who walk on it
    const float Depth = 40;                         // units below the ground at which heroes have dropped out of a fight without other storeys
    const float PushBackDistance = 2;               // units beyond a gate up to which a hero is just pushed back

    public float reach;                             // units to either side
    public float ceiling;                           // height in units, if there are other storeys; 0: no limit
    public float inset = 6;                         // units inside the gate where heroes are put
    [FxName] public string effect = "";

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            var place = hero.GetRigidPosition() - Transform.Position.Flat();
            float beyond = MathF.Abs(place.X) - reach;
            bool isOnStorey = ceiling == 0 ? place.Y > -Depth : place.Y > -ceiling / 2 && place.Y < ceiling + CeilingTolerance;
            if (isOnStorey && beyond <= 0) continue;
            if (isOnStorey && beyond < PushBackDistance) hero.SetPosition(hero.GetPosition() - new Vector3(Sign(place.X) * beyond, 0, 0));
            else BringIn(hero, Sign(place.X));
        }
    }

    void BringIn(Custom2DController hero, float side)
    {
        var middle = Transform.Position;
        float height = Footing.Up.Y < 0 && ceiling > 0 ? ceiling - ReturnHeight : ReturnHeight;
        hero.SetPosition(new(middle.X + side * (reach - inset - 2 * hero.playerIdInputs), middle.Y + height, hero.GetPosition().Z));
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null);
        RosterEffects.Show(effect, hero.GetRigidPosition(), PlayerUI.GetColorOfPlayer(hero.playerIdInputs));
    }
}
