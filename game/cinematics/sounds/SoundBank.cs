/// Sounds that a level needs in addition to those that are always there.
public class SoundBank
{
    public BundleReference soundBankBundlename;
    public bool persistent;
}
