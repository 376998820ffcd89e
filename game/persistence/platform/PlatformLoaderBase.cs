public enum RichPresence { Adventure = 0, PVP = 1, Menu = 2 }

/// What the game asks of any platform, such as who is playing and whether that player is signed in.
public abstract class PlatformLoaderBase : Behaviour
{
    public delegate void OnNetworkAuthFinishedDelegate(bool result, string error);

    public event OnNetworkAuthFinishedDelegate eventAuthFinished;

    protected bool authProcessFinished;

    /// Whether the sign-in is over, even if it failed.
    public bool IsAuthFinished() => authProcessFinished;

    public void ClearOnAuthFinishedEvent() => eventAuthFinished = null;
    public virtual void OnAuthFinished(bool result, string error) => eventAuthFinished?.Invoke(result, error);

    public abstract void Init();
    public abstract bool IsStartOK();
    public virtual void DisplaySaveWarning() { }
    public virtual bool IsInviteAvailable() => false;
    public virtual ulong PlayerId => 0;
    public abstract string UserID { get; }
    public abstract string PlayerNickname { get; }
    public virtual Texture GetAvatar(ulong id) => null;
    public virtual void ConnectOnline() { }
    public virtual bool CanSave() => true;
    public virtual void RichPresenceToDisplay(int presenceId) { }
}
