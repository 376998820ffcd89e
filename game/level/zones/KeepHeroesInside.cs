/// Between the gates of a fight: a hero who was shut out, or who joins outside, is brought in at his own side.
public class KeepHeroesInside : Behaviour, IFxReferences
{
    const float Inset = 6, Drop = 4;                // units from the gate, and over the ground
    const float Feet = 4;                           // units into the ceiling, for who walks on it

    public float reach;                             // units to either side
    public float ceiling;                           // units up, where there are other storeys
    [FxName] public string effect = "";

    public List<string> FxReferences => [effect];

    public override void OnFrame()
    {
        var middle = Transform.Position;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            float away = hero.GetRigidPosition().X - middle.X, up = hero.GetRigidPosition().Y - middle.Y;
            if (MathF.Abs(away) <= reach && (ceiling == 0 || up > -ceiling / 2 && up < ceiling + Feet)) continue;
            hero.SetPosition(new(middle.X + Sign(away) * (reach - Inset - 2 * hero.playerIdInputs), middle.Y + Drop, hero.GetPosition().Z));
            hero.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null);
            RosterEffects.Show(effect, hero.GetRigidPosition(), PlayerUI.GetColorOfPlayer(hero.playerIdInputs));
        }
    }
}
