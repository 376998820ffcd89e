/// Whom a hero lifts here, with him he does at once what the plate stands for.
public class LiftersPlate : Behaviour
{
    [RaskoToTavikLib.StateName] public string state = StateNames.GrabRun;      // under "Grab"
    public float reach = 11;                            // units

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && float.Abs(hero.GetPosition().X - Transform.Position.X) < reach && hero.stateMachine.IsStateActive(StateNames.GrabIdle)
                && hero.stateMachine.GetState(StateNames.Grab) is PlayerState_Grab { readyToChoose: true } grab && grab.targetController.Is(out var load))
                hero.stateMachine.TransitionTo(state, load.Transform);
    }
}
