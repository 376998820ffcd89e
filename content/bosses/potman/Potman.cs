namespace Brondelix.Content.Puppets;

/// The Potman, right way up: two clogs under the belly, a fist like a bell, and a jug.
public partial class Potman() : Potware(new(NearHand: Fist, FarHand: Jug, NearFoot: Foot, FarFoot: Clog, HipHeight: 700, NearFootX: -150, FarFootX: 170))
{
}
