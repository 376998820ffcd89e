namespace Brondelix.Content.Puppets;

// Leaping onto an enemy that he takes over. What one sees afterwards rides on that.
public partial class HeroAnimator
{
    void Mounting()
    {
        Parameters(switches: ["IsControlling"], triggers: [Manners.Mounting]);
        layer.FromAny(Manners.Mounting).When(Manners.Mounting);
        State(Manners.Mounting, "Controlling").Calls("Sound", 0, "PC_Jump").To("Idle").When("IsControlling", false);
    }
}
