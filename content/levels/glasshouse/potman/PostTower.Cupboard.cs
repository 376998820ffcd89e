using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// One runs through by oneself, and isn't alone.
public sealed partial class PostTower
{
    const float In = 150, Out = 210;            // units: its doors

    void Cupboard()
    {
        const float middle = (In + Out) / 2;
        Zone("Passage", middle, Top + 20, Out - In - 4, 40).With<FastRunTransition>(p => (p.leftTarget, p.rightTarget, p.speedRatio) = (At("Left", In - 4, Top).Transform, At("Right", Out + 4, Top).Transform, 0.8f));
        pips.Arc(4, (168, Top), (192, Top)).Large(200, Top + 5);
        Heroes.Lantern(1, 222, Top);
    }
}
