/// A hero who lifts somebody here goes straight on to the plate's state, such as running with his load.
public class LiftersPlate : Behaviour
{
    [RaskoToTavikLib.StateName] public string state = StateNames.GrabRun;      // a child state of "Grab"
    public float reach = 11;                                                   // units

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && float.Abs(hero.GetPosition().X - Transform.Position.X) < reach && hero.stateMachine.IsStateActive(StateNames.GrabIdle)
                && hero.stateMachine.GetState(StateNames.Grab) is PlayerState_Grab { readyToChoose: true } grab && grab.targetController.Is(out var load))
                hero.stateMachine.TransitionTo(state, load.Transform);
    }
}
