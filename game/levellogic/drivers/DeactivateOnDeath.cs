/// Keeps its activables off while the character that it sits on is dead.
public class DeactivateOnDeath : Behaviour, IChecked
{
    [Needed] public Activable[] activables = [];

    Custom2DController controller;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Custom2DController>();

    public override void OnStart() => controller = Get<Custom2DController>();

    public override void OnLateFrame()
    {
        if (controller != null && controller.IsDead) Activable.SetAll(activables, false);
    }
}
