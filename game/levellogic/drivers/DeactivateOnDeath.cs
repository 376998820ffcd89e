/// Keeps its activables off while the character that it sits on is dead.
public class DeactivateOnDeath : Behaviour, IChecked
{
    [Needed] public Activable[] activables = [];

    Custom2DController controller;

    public IEnumerable<Mistake> Mistakes() => Get<Custom2DController>() != null ? [] : [new(nameof(controller), "is missing: put this on a character")];

    public override void OnStart() => controller = Get<Custom2DController>();

    public override void OnLateFrame()
    {
        if (controller != null && controller.IsDead) Activable.SetAll(activables, false);
    }
}
