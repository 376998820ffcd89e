/// For components that need to know their character.
public interface INeedController
{
    void SetNeededControlled(CustomBehavior c);
}
