namespace Backend;

/// <summary>Signs the terms of purchases. A game gets fresh tokens with every catalogue.</summary>
sealed class IntentSigner : TokenSigner<Intent>;
