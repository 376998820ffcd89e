namespace Brondelix.Content.Puppets;

// Leaping onto an enemy to take it over. From then on, the enemy's saddle shows the rider.
public partial class HeroAnimator
{
    void Mounting()
    {
        Parameters(switches: ["IsControlling"], triggers: [Manners.Mounting]);
        layer.FromAny(Manners.Mounting).When(Manners.Mounting);
        State(Manners.Mounting, "Controlling").Calls("Sound", 0, "PC_Jump").To("Idle").When("IsControlling", false);
    }
}
