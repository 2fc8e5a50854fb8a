namespace Kestrune.Notices;

/// <summary>The types of notice that games know.</summary>
public static class NoticeType
{
    public const string PrivacyPolicy = "privacy_policy";
}
