using static PlayerState_PowerUp;

namespace Brondelix.Content.Puppets;

public partial class Rasko
{
    public override MovementValues Movement => new(Height: 6.6f, Speed: 27, Drag: 11, Jump: 977, Gravity: 6, Glide: 0.25f, Bounce: 968);

    public override float PowerCost => HeroPowers.Small;

    // Little Raskos run ahead of him.
    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power)
    {
        (power.powerUp_Type, power.damages) = (PowerUp_Type.SpawnAvatars, 3);
        (power.avatarFxName, power.spawningDuration) = (PowerEffects.Avatar, 0.55f);
    }
}
