namespace Kestrune.AgeVerification;

/// <summary>How the system came to know the age.</summary>
public enum DeclarationSource
{
    Unknown = 0,
    SelfDeclared = 1,
    GuardianDeclared = 2,
    GovIdChecked = 3,
    PaymentChecked = 4,
    Verified = 5,
    Declared = 6,
    Supervised = 7,
}
