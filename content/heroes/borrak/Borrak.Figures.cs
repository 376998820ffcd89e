/*
 * Gives his movement values, as one fixed set of numbers.
 */
namespace Brondelix.Content.Puppets;

public partial class Borrak
{
    public override MovementValues Movement => new(Height: 6.2f, Speed: 25, Drag: 8, Jump: 870, Gravity: 6.4f, Glide: 0.32f, Bounce: 838);
}
