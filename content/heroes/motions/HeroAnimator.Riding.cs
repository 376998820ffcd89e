namespace Brondelix.Content.Puppets;

// Leaping onto an enemy to take it over. From then on, the enemy's saddle shows the rider.
public partial class HeroAnimator
{
    void AddMounting()
    {
        AddParameters(switches: ["IsControlling"], triggers: [SharedMotions.Mounting]);
        layer.FromAny(SharedMotions.Mounting).When(SharedMotions.Mounting);
        State(SharedMotions.Mounting, "Controlling").Calls("Sound", 0, "PC_Jump").To("Idle").When("IsControlling", false);
    }
}
