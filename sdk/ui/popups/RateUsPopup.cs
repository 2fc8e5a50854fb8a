using KestRune;

namespace Kestrune.Popups;

/// <summary>Asks the store for its review dialog. Whether it comes is up to the store.</summary>
public sealed class RateUsPopup : Popup
{
    public override string Name => "Rate_Us";

    public override Task Show(string source)
    {
        NativeReviewRequest.RequestReview();
        return Task.CompletedTask;
    }
}
