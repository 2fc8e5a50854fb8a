namespace Kestrune.Notices;

/// <summary>What a notice about a changed privacy policy shows; what it does not say is null.</summary>
public sealed class PrivacyPolicyNoticeData(IReadOnlyDictionary<string, object?>? data)
{
    public string? Url => Text("url");

    public string? TitleTranslationKey => Text("title_translation_key");

    public string? BodyTranslationKey => Text("body_translation_key");

    public string? ButtonOkTranslationKey => Text("button_ok_translation_key");

    public string? ButtonViewPolicyTranslationKey => Text("button_view_policy_translation_key");

    string? Text(string key) => data?.GetValueOrDefault(key)?.ToString();
}
