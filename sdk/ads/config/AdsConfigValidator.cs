using Kestrune.Validation;

namespace Kestrune.Ads;

/// <summary>Hands the slots of both formats on to their own validation.</summary>
sealed class AdsConfigValidator : IValidator<AdsConfig>
{
    public void Validate(AdsConfig instance, ValidationResult result)
    {
        instance.InterstitialAdSlots?.ValidateWithPrefix(result, nameof(AdsConfig.InterstitialAdSlots));
        instance.RewardedAdSlots?.ValidateWithPrefix(result, nameof(AdsConfig.RewardedAdSlots));
    }
}
