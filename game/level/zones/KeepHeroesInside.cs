/// Between the gates of a fight: a hero who was shut out, or who joins outside, is brought in at his own side. Who only runs against its end stays there.
public class KeepHeroesInside : Behaviour, IFxReferences
{
    const float Inset = 6, Drop = 4;                // units from the gate, and over the ground
    const float Feet = 4;                           // units into the ceiling, for who walks on it
    const float Slip = 2;                           // units: farther out somebody else has brought him

    public float reach;                             // units to either side
    public float ceiling;                           // units up, where there are other storeys
    [FxName] public string effect = "";

    public List<string> FxReferences => [effect];

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            var place = hero.GetRigidPosition() - Transform.Position.Flat();
            float beyond = MathF.Abs(place.X) - reach;
            bool isOnStorey = ceiling == 0 || place.Y > -ceiling / 2 && place.Y < ceiling + Feet;
            if (isOnStorey && beyond <= 0) continue;
            if (isOnStorey && beyond < Slip) hero.SetPosition(hero.GetPosition() - new Vector3(Sign(place.X) * beyond, 0, 0));
            else BringIn(hero, Sign(place.X));
        }
    }

    void BringIn(Custom2DController hero, float side)
    {
        var middle = Transform.Position;
        hero.SetPosition(new(middle.X + side * (reach - Inset - 2 * hero.playerIdInputs), middle.Y + Drop, hero.GetPosition().Z));
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null);
        RosterEffects.Show(effect, hero.GetRigidPosition(), PlayerUI.GetColorOfPlayer(hero.playerIdInputs));
    }
}
