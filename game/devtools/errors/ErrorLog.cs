/// The kinds of errors.
public enum ErrorLog
{
    Fx = 0,
    Bundle = 1,
    Sound = 2,
    Anim = 3,
    Other = 4,
}
