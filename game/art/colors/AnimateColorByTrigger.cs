using Tavik.Visual;

/// Scenery that fades while somebody stands behind it.
public class AnimateColorByTrigger : UpdateOnVisible
{
    const float MIN_ALPHA = 0.1f;
    const string SkillZoneName = "SkillTrigger";

    public float alphaAnimationSpeed = 1;           // share of the fade covered in a second
    public SpriteRenderer[] spriteRenderers = [];

    readonly HashSet<Custom2DController> players = new();
    float animTime;                                 // 0 to 1: how far it has faded
    bool isFading;                                  // whether somebody stood behind it in the last frame

    /// Fades the scenery as if somebody stood behind it.
    public bool ForceTrigger { get; set; }

    public float GetIntensity => animTime;

    public override void StartVisible() => mode = eMode.LateUpdate;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Name != SkillZoneName) TriggerOccupants.Add(players, contact);
    }

    public override void OnTriggerExit(Contact contact) => TriggerOccupants.Remove(players, contact);

    public override void UpdateVisible()
    {
        animTime = Math.Clamp(animTime + (isFading ? Clock.Delta : -Clock.Delta) * alphaAnimationSpeed, 0, 1);
        isFading = players.Count > 0 || ForceTrigger;
        float alpha = 1 + (MIN_ALPHA - 1) * animTime;
        foreach (var sprite in spriteRenderers)
            if (sprite != null) sprite.color.A = alpha;
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        players.Clear();
    }
}
