// later: the light enemy.
public class CustomLightController : CustomBehavior;
