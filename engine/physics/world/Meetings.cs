using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Knows which colliders touch, and tells the game what has changed since the last step.
internal sealed class Meetings
{
    enum ContactChange { Enter, Stay, Exit }

    readonly List<(Meeting Meeting, ContactChange News)> reports = new();
    readonly Queue<(Component To, Meeting Meeting, Collider Own, ContactChange News)> notifications = new(16);
    readonly Stack<Meeting> spare = new();

    /// The oldest comes first.
    public List<Meeting> All { get; } = new();

    public static Meeting? Find(Collider a, Collider b, bool isTrigger)
    {
        var fewer = a.meetings.Count <= b.meetings.Count ? a.meetings : b.meetings;
        foreach (var meeting in CollectionsMarshal.AsSpan(fewer))
        {
            bool isPair = ReferenceEquals(meeting.A, a) ? ReferenceEquals(meeting.B, b) : ReferenceEquals(meeting.A, b) && ReferenceEquals(meeting.B, a);
            if (isPair && meeting.IsTrigger == isTrigger) return meeting;
        }
        return null;
    }

    /// Notes that the two touch in this step.
    public Meeting Meet(Collider a, Collider b, bool isTrigger, int step)
    {
        if (Find(a, b, isTrigger) is { } known)
        {
            known.LastStep = step;
            return known;
        }
        return Begin(a, b, isTrigger, step);
    }

    public Meeting Begin(Collider a, Collider b, bool isTrigger, int step)
    {
        var meeting = spare.Count > 0 ? spare.Pop() : new();
        meeting.Begin(a, b, isTrigger, step);
        All.Add(meeting);
        a.meetings.Add(meeting);
        b.meetings.Add(meeting);
        return meeting;
    }

    /// Finds out which contacts began, went on or ended in this step. `CallContactHooks` reports them later.
    public void FindChanges(int step)
    {
        int kept = 0;
        for (int i = 0; i < All.Count; i++)
        {
            var meeting = All[i];
            if (meeting.LastStep != step && !meeting.TryKeepAtRest(step))
            {
                reports.Add((meeting, ContactChange.Exit));
                meeting.HasParted = true;
                meeting.A.meetings.Remove(meeting);
                meeting.B.meetings.Remove(meeting);
                continue;
            }
            if (meeting.IsInterrupted)
            {
                reports.Add((meeting, ContactChange.Exit));
                meeting.IsInterrupted = false;
                meeting.FirstStep = step;
            }
            meeting.NeedsRecheck = false;
            if (meeting.FirstStep == step) reports.Add((meeting, ContactChange.Enter));
            else if (meeting.HasStayListener) reports.Add((meeting, ContactChange.Stay));
            All[kept++] = meeting;
        }
        All.RemoveRange(kept, All.Count - kept);
    }

    /// Calls the contact hooks on both sides. All news was collected before, because hooks may change anything.
    public void CallContactHooks()
    {
        for (int i = 0; i < reports.Count; i++) Notify(reports[i].Meeting, reports[i].News);
        foreach (var (meeting, _) in reports)
        {
            if (!meeting.HasParted) continue;
            meeting.ReleaseReferences();
            spare.Push(meeting);
        }
        reports.Clear();
    }

    /// Called just before a collider is destroyed. Everything that touches it is told now, while the collider can still be read.
    public void End(Collider collider)
    {
        for (int i = collider.meetings.Count - 1; i >= 0; i--)
        {
            if (i >= collider.meetings.Count) continue;
            var meeting = collider.meetings[i];
            meeting.LastStep = -1;
            Notify(meeting, ContactChange.Exit);
        }
    }

    // An object that was never told of a meeting isn't told of its end.
    // If a hook destroys a collider, the collider's contacts end at once, but all older news is delivered first.
    // So no object gets the exit of a meeting before its enter.
    void Notify(Meeting meeting, ContactChange news)
    {
        if (news == ContactChange.Exit)
        {
            if (!meeting.IsReported) return;
            meeting.IsReported = false;
        }
        else
        {
            if (meeting.IsInterrupted || meeting.LastStep < 0) return;
            if (news == ContactChange.Enter) meeting.IsReported = true;
        }
        QueueNotifications(meeting, meeting.A, news);
        QueueNotifications(meeting, meeting.B, news);
        while (notifications.TryDequeue(out var letter))
            if (letter.To.Object.InPlay && !letter.To.IsGone) CallContactHook(letter.To, letter.Meeting.IsTrigger, letter.News, new(letter.Meeting, letter.Own));
    }

    void QueueNotifications(Meeting meeting, Collider own, ContactChange news)
    {
        var listener = own.Object;
        var mover = own.Body is { } body ? body.Object : listener;
        QueueNotifications(meeting, own, news, listener);
        if (!ReferenceEquals(mover, listener)) QueueNotifications(meeting, own, news, mover);
    }

    void QueueNotifications(Meeting meeting, Collider own, ContactChange news, SceneObject listener)
    {
        var wanted = news == ContactChange.Stay ? Hooks.ContactStays : Hooks.Contacts;
        if ((listener.ComponentHooks & wanted) == 0 || news == ContactChange.Stay && listener.IsResting) return;
        foreach (var component in listener.components)
            if ((component.TypeInfo.OverriddenHooks & wanted) != 0 && component.HasWoken) notifications.Enqueue((component, meeting, own, news));
    }

    static void CallContactHook(Component component, bool isTrigger, ContactChange news, in Contact contact)
    {
        var before = HookContext.Enter(component);
        try
        {
            switch (news)
            {
                case ContactChange.Enter when isTrigger: component.OnTriggerEnter(contact); break;
                case ContactChange.Stay when isTrigger: component.OnTriggerStay(contact); break;
                case ContactChange.Exit when isTrigger: component.OnTriggerExit(contact); break;
                case ContactChange.Enter: component.OnCollisionEnter(contact); break;
                case ContactChange.Stay: component.OnCollisionStay(contact); break;
                case ContactChange.Exit: component.OnCollisionExit(contact); break;
            }
        }
        catch (Exception error) { Log.Exception(error, component); }
        finally { HookContext.Leave(before); }
    }
}
