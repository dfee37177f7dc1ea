namespace QELLib.Wrappers;

/// <summary>A thing that can be switched on and off, whatever it is.</summary>
public interface IEnableable
{
    bool IsEnabled();
    void SetEnabled(bool isEnabled);
}
