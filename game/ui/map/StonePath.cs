/// A path of glowing stones. When it opens, a light walks along it and wakes them one by one.
public class StonePath : Behaviour
{
    public Image[] stones = [];
    public Transform light;                     // moves from stone to stone while the path lights up
    public float stoneInterval = 0.06f;         // real seconds from stone to stone

    public float Duration => stoneInterval * stones.Length;

    public void StartLighting()
    {
        foreach (var stone in stones) stone.Object.Active = false;
        Run(LightUp());
    }

    IEnumerator<Wait> LightUp()
    {
        if (light != null) light.Object.Active = true;
        for (float elapsed = 0; elapsed < Duration; elapsed += Clock.UnscaledDelta)
        {
            float at = elapsed / stoneInterval;
            int reached = (int)at;
            for (int i = 0; i <= reached; i++) stones[i].Object.Active = true;
            if (light != null) light.LocalPosition = Blend(stones[reached].Transform.LocalPosition, stones[Math.Min(reached + 1, stones.Length - 1)].Transform.LocalPosition, at - reached);
            yield return Wait.NextFrame;
        }
        ShowWhole();
    }

    public void ShowWhole()
    {
        StopRoutines();
        foreach (var stone in stones) stone.Object.Active = true;
        if (light != null) light.Object.Active = false;
    }
}
