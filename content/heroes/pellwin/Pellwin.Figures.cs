/*
 * Supplies the speeds and forces of Pellwin in his own form.
 */
namespace Brondelix.Content.Puppets;

public partial class Pellwin
{
    public override MovementValues Movement => new(Height: 7.4f, Speed: 25, Drag: 10, Jump: 932, Gravity: 6, Glide: 0.22f, Bounce: 910);
}
