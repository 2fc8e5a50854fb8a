using Kestrune.Logging;

namespace KestRune.HapticFeedback;

public static class HapticFeedbackFactory
{
    public static IHapticFeedback Create()
    {
        Log.Info("[RORIDU][Haptic] There is no support haptic feedback");
        return new NoFeedback();
    }
}
